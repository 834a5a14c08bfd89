/*
 * Publishes the chapters, topics, question maker and examples as one frozen global object.
 */
import { chapters, grades, topics } from './chapters'
import { examples } from './examples'
import { question } from './questions'

const content = Object.freeze({ grades, chapters, topics, question, examples })

export type ContentService = typeof content

globalThis.VondraContent = content
