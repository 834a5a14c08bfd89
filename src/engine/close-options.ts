/*
 * Publishes the replacement of wrong choices by close ones globally.
 */
import { forPair } from './neighbours'

const services = { forPair }

export type CloseOptions = typeof services

globalThis.CloseMathOptions = services
