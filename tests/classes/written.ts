/*
 * Joins the lists that the twelve classes export into one table, from which tests take the entries
 * of a list, everything listed, or one topic by its id. An entry without an id of its own is a
 * tuple, and its second item is taken. Aliases have no make, so they stay out of the record of
 * topics; if two topics share an id, the later one stays.
 */
import * as class1 from '../../src/classes/class-01/topics'
import * as class2 from '../../src/classes/class-02/topics'
import * as class3 from '../../src/classes/class-03/topics'
import * as class4 from '../../src/classes/class-04/topics'
import * as class5 from '../../src/classes/class-05/topics'
import * as class6 from '../../src/classes/class-06/topics'
import * as class7 from '../../src/classes/class-07/topics'
import * as class8 from '../../src/classes/class-08/topics'
import * as class9 from '../../src/classes/class-09/topics'
import * as class10 from '../../src/classes/class-10/topics'
import * as class11 from '../../src/classes/class-11/topics'
import * as class12 from '../../src/classes/class-12/topics'
import type { Alias } from '../../src/classes/kit/bank'
import type { Addition, Topic } from '../../src/classes/kit/topic'

/**
 * The order matters: the grade is the place in this array plus one, so class7 at place 6 becomes
 * grade 7.
 */
const classes = [class1, class2, class3, class4, class5, class6, class7, class8, class9, class10, class11, class12]

/** The lists of each class, with what they name. */
export const lists = classes.flatMap(({ title, ...lists }, place) =>
  Object.entries<readonly (Topic | Addition | Alias)[]>(lists).map(([name, entries]) => ({
    grade: place + 1,
    name,
    entries: entries.map(entry => ('id' in entry ? entry : entry[1])),
  })),
)

/** All that the lists of the classes name. */
export const listed: readonly (Topic | Alias)[] = lists.flatMap(({ entries }) => entries)

/** The topics of all classes as they are written, by id. */
export const topics: Readonly<Record<string, Topic>> = Object.fromEntries(
  listed.filter(topic => 'make' in topic).map(topic => [topic.id, topic]),
)
