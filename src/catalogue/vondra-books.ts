/*
 * Builds the NCERT books once on loading and puts them on globalThis for modules that run later.
 */
import { ncertBooks } from './ncert-books'

globalThis.NCERT_BOOKS = ncertBooks()
