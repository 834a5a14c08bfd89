/** A style sheet as the text that a page of its own carries. */
declare module '*.css' {
  const text: string
  export default text
}
