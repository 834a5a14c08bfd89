/*
 * Publishes `apply` globally, where forPair tries it first.
 */
import { apply } from './symbols'

const services = Object.freeze({ apply })

export type CloseSymbols = typeof services

globalThis.CloseSymbolicOptions = services
