import type { Pair } from '../../../common/text'
import type { Alias } from '../../kit/bank'
import type { Addition, Topic } from '../../kit/topic'
import * as algebra from './algebra'
import * as data from './data'
import * as decimals from './decimals'
import * as fractions from './fractions'
import * as integers from './integers'
import * as largeNumbers from './large-numbers'
import * as lines from './lines'
import * as numberPlay from './number-play'
import * as percent from './percent'
import * as rationalNumbers from './rational-numbers'
import * as shapes from './shapes'
import * as triangles from './triangles'

// Class 7 in its final order. kit/topic.ts says why, and where a new one goes.

export const title: Pair = ['समीकरण और व्यावहारिक गणित', 'Equations and Applied Mathematics']

/** The earlier app has these too. */
export const bothApps: readonly Topic[] = [
  integers.signs,
  fractions.rational,
  percent.percentage,
  percent.profit,
  percent.interest,
  algebra.equation,
  triangles.triangle,
  shapes.para,
  shapes.circle,
  data.mean,
]

/** The earlier app has these too. They practise the chapters of the NCERT book. */
export const bothAppsByChapter: readonly Topic[] = [
  largeNumbers.large,
  largeNumbers.round,
  algebra.brackets,
  algebra.property,
  decimals.tenths,
  decimals.decimalSum,
  algebra.like,
  algebra.pattern,
  lines.vert,
  lines.transversal,
  numberPlay.parity,
  numberPlay.virahanka,
  numberPlay.placePuzzle,
  triangles.triangleIneq,
  triangles.altitude,
  fractions.multiplyFr,
  triangles.congruent,
  triangles.isosceles,
  integers.divSigns,
  integers.distribution,
  numberPlay.productHcf,
  numberPlay.euclid,
  decimals.decimalMul,
  decimals.decimalDiv,
  data.median,
  data.mode,
  data.range,
  shapes.bisect,
  shapes.tiling,
  algebra.balance,
  largeNumbers.times,
  decimals.measurement,
  lines.alternate,
  triangles.exterior,
  data.doubleBar,
  triangles.triangleBuild,
  triangles.triangleCriteria,
]

/** Only the game has these, each with the NCERT chapter that it joins, as `Addition` counts. */
export const gameOnly: readonly Addition[] = []

/** Only the books of the Haryana Board teach these, some of them borrowed from other classes. */
export const haryanaOnly: readonly (Topic | Alias)[] = [
  rationalNumbers.add,
  rationalNumbers.subtract,
  rationalNumbers.rationalOrder,
  { id: 'h7-integer-add', sourceGrade: 6, sourceTopic: 'g6-integers' },
  { id: 'h7-integer-sub', sourceGrade: 6, sourceTopic: 'n6-integer-diff' },
  { id: 'h7-fraction-add', sourceGrade: 6, sourceTopic: 'g6-fractions' },
  { id: 'h7-fraction-compare', sourceGrade: 6, sourceTopic: 'n6-compare' },
  { id: 'h7-circle-area', sourceGrade: 9, sourceTopic: 'n9-circle-measure' },
  { id: 'h7-triangle-area', sourceGrade: 6, sourceTopic: 'n6-tri-area' },
  { id: 'h7-pythagoras', sourceGrade: 8, sourceTopic: 'n8-pythagoras' },
  { id: 'h7-exponents', sourceGrade: 8, sourceTopic: 'g8-exponents' },
  { id: 'h7-exponent-quotient', sourceGrade: 8, sourceTopic: 'n8-quotient' },
  { id: 'h7-exponent-product', sourceGrade: 8, sourceTopic: 'n8-power-product' },
  { id: 'h7-rotation', sourceGrade: 6, sourceTopic: 'n6-rotation' },
  { id: 'h7-reflection', sourceGrade: 6, sourceTopic: 'n6-axes' },
  { id: 'h7-nets', sourceGrade: 8, sourceTopic: 'n8-net' },
  { id: 'h7-views', sourceGrade: 8, sourceTopic: 'n8-views' },
  { id: 'h7-probability', sourceGrade: 8, sourceTopic: 'g8-probability' },
]
