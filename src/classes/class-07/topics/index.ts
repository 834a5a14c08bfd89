import type { Pair } from '../../../common/text'
import type { Topic } from '../../kit/topic'
import * as algebra from './algebra'
import * as data from './data'
import * as decimals from './decimals'
import * as fractions from './fractions'
import * as integers from './integers'
import * as largeNumbers from './large-numbers'
import * as lines from './lines'
import * as numberPlay from './number-play'
import * as percent from './percent'
import * as shapes from './shapes'
import * as triangles from './triangles'

// Class 7 in its final order: a seed picks a topic by its place. Each list is what one run adds to the bank.

export const title: Pair = ['समीकरण और व्यावहारिक गणित', 'Equations and Applied Mathematics']

export const middle: readonly Topic[] = [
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

export const middleExtra: readonly Topic[] = [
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
