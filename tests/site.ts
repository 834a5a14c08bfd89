import { build } from '../tools/build'

/** Before all tests: the finished site. */
export default () => build({ forVisitors: false })
