import build from '../tools/build'
import { findBrowser } from './browser/find'

/** Before all tests: the finished site, and one browser for every test that needs it. */
export default async function setup() {
  await build()
  process.env.CHROMIUM = await findBrowser()
}
