/*
 * Publishes the two format helpers as one global object, QuestionFormats.
 */
import { alternate, numeric } from './formats'

const services = { alternate, numeric }

export type FormatService = typeof services

globalThis.QuestionFormats = services
