import type { SoundService } from '../game-page/sound/player'

// What the scripts of a page publish for each other. A script that failed, or that the page lacks, leaves its name out.
declare global {
  var NimbrelSound: SoundService | undefined
}
