import type { Pair } from '../common/text'

/** What every printed paper says, as a page of the browser or as PDF. */
export const paperWords = {
  paper: ['प्रश्नपत्र', 'Question paper'],
  key: ['शिक्षक की उत्तर-कुंजी', 'Teacher answer key'],
  set: ['सेट', 'Set'],
  class: ['कक्षा', 'Class'],
  chapter: ['अध्याय', 'Chapter'],
  student: ['विद्यार्थी', 'Student'],
  name: ['नाम', 'Name'],
  date: ['दिनांक', 'Date'],
  marks: ['कुल अंक', 'Total marks'],
  circle: ['सही उत्तर पर गोला लगाएँ।', 'Circle the correct answer.'],
  notebook: ['इसे अपनी कॉपी में बनाएँ।', 'Draw it in your notebook.'],
} satisfies Record<string, Pair>
