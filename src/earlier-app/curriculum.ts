/*
 * Publishes the textbooks as a global, their names overwritten with the English ones on the
 * English page.
 */
import { ncertBooks } from '../catalogue/ncert-books'
import { pageLang } from '../common/dom'

const books = ncertBooks()
globalThis.NCERT_BOOKS = books
if (pageLang() === 'en')
  for (const book of Object.values(books)) {
    book.book = book.bookEn
    for (const chapter of book.chapters) chapter.name = chapter.nameEn
  }
