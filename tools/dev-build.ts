import '../service/main' // a slip there fails here too, while the last good server still runs
import build from './build'

/** Builds the site for whoever works on it. */
export default () => build({ forVisitors: false })
