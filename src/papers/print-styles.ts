/** How the pages look on A4 paper, and on the way there. */
export const styles = `
@page {
  size: A4;
  margin: 10mm 11mm;
}

:root {
  color-scheme: only light;
}

body {
  margin: 0;
  font: 10.5pt / 1.32 Arial, "Nirmala UI", Mangal, sans-serif;
  hyphens: none;
}

h1,
h2,
p,
ol {
  margin: 0;
}

h1 {
  font-size: 15pt;
  line-height: 1.2;
}

h2 {
  font-size: 12pt;
  line-height: 1.3;
}

header {
  padding-bottom: 1.5mm;
  border-bottom: 0.3pt solid #555;
  break-inside: avoid;
  break-after: avoid;
}

section {
  max-width: 800px;
  margin: 16px auto;
  padding: 0 16px;
}

section p {
  font-size: 9.5pt;
}

.identity {
  display: flex;
  flex-wrap: wrap;
  gap: 0 2em;
  margin-top: 2mm;
}

.instructions {
  margin: 1mm 0 2mm;
  break-after: avoid;
}

ol {
  padding-left: 2.2em;
}

li {
  margin-bottom: 2mm;
  break-inside: avoid;
}

li::after {
  content: "";
  display: block;
  clear: both;
}

li > svg {
  float: right;
  width: 46mm;
  max-width: 45%;
  height: auto;
  margin-left: 3mm;
}

.stem,
.option,
td {
  white-space: pre-wrap;
}

.stem,
.option > b {
  font-weight: 600;
}

.blank {
  display: inline-block;
  width: 6em;
  border-bottom: 0.5pt solid;
}

.drawing,
.writing {
  display: block;
  width: 95mm;
  max-width: 100%;
}

.notebook {
  display: block;
}

.drawing {
  display: flow-root; /* a wide one goes below the figure */
  height: 22mm;
  margin-top: 1mm;
  border: 0.5pt solid; /* black: of a grey one, which is printed in dots, copies lose much */
}

.drawing > svg {
  display: block;
  stroke: black;
  stroke-width: 0.014;
}

.writing {
  height: 1.7em;
  border-bottom: 0.5pt solid;
}

table {
  width: 100%;
  margin-top: 2mm;
  border-collapse: collapse;
  font-size: 9.5pt;
  line-height: 1.28;
}

th,
td {
  padding: 1mm 1.5mm;
  border: 0.3pt solid #777;
  text-align: left;
  vertical-align: top;
}

th {
  background: #eee;
  -webkit-print-color-adjust: exact;
  print-color-adjust: exact;
}

tr {
  break-inside: avoid;
}

.toolbar {
  padding: 10px 16px;
  background: #eff5ff;
  text-align: center;
}

@media print {
  .toolbar {
    display: none;
  }

  section {
    max-width: none;
    margin: 0;
    padding: 0;
  }

  .paper + .paper {
    break-before: page;
  }

  section + section:not(.paper) {
    margin-top: 0.8em;
  }
}
`
