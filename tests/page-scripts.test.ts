import { expect, test } from 'vitest'
import { runScripts } from './page-scripts'

test('only the scripts of the screen itself need a document', () => {
  const { failures } = runScripts()
  expect(failures).toEqual({ sound: 'ReferenceError: document is not defined' })
})
