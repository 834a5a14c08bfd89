import { findBrowser } from '../tools/browser'
import build from '../tools/build'

/** Before all tests: the finished site, and one browser for every test that needs it. */
export default async function setup() {
  await build()
  process.env.CHROMIUM = await findBrowser()
}
