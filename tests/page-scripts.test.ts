/*
 * Runs the built scripts without a document and pins which ones fail, in the order they ran.
 */
import { expect, test } from 'vitest'
import { runScripts } from './page-scripts'

test('only the scripts of the screen itself need a document', () => {
  const { failures } = runScripts()
  expect(Object.keys(failures)).toEqual(['arrival', 'sound', 'written-practice', 'school-game', 'vondra', 'gate'])
})
