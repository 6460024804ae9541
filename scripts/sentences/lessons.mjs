// What is taught: messages with what a sensible person expects of each, and what each of their numbers is.
import { describe } from '../../src/core/reading/describeMessage.ts'
import { worthOf } from '../../src/core/reading/findNumbers.ts'
import { CATEGORIES, KINDS, ROLES } from '../../src/core/reading/netShape.ts'
import { takeOff } from '../../src/core/reading/workOutPrices.ts'
import { fill, readFrames } from './frames.mjs'
import { filesIn, languageOf, readMessages } from './messages.mjs'
import { numbersIn } from './numbers.mjs'
import { readThings } from './things.mjs'

const isPayment = (kind) => kind.startsWith('ADD_')

/** In đồng nobody means single ones: "cf 20" are 20,000. */
const isWorth = (value, amount) =>
  [value, value * 1000].some((worth) => Math.abs(worth - amount) <= 1e-6 * amount)

/** The ways to work out an amount from two numbers, and what these are then. */
const SUMS = [
  { roles: ['each', 'count'], make: (a, b) => (Number.isInteger(b) ? a * b : Number.NaN) },
  { roles: ['price', 'less'], make: takeOff },
  {
    roles: ['price', 'sharers'],
    make: (a, b) => (Number.isInteger(b) && b > 1 ? a / b : Number.NaN),
  },
]

/** The first way that fits, with the largest price: "4 balls at 2.50 each" for 10. */
function findSum(numbers, free, amount) {
  for (const { roles, make } of SUMS) {
    const pairs = free.flatMap((a) => free.filter((b) => b !== a).map((b) => [a, b]))
    const [fitting] = pairs
      .filter(([a, b]) => isWorth(make(worthOf(numbers[a]), numbers[b].value), amount))
      // Of "4 hours 520 split by 4" the last four share it.
      .sort(
        ([a, b], [c, d]) =>
          numbers[c].value - numbers[a].value || (roles.includes('sharers') ? d - b : b - d),
      )
    if (fitting) return { places: fitting, roles }
  }
  return undefined
}

/** For each number of a payment its role. Nothing when the amounts are not to be found among them. */
function rolesOf(numbers, amounts) {
  const roles = numbers.map(() => 'none')
  const left = amounts.filter((amount) => {
    const at = numbers.findIndex(
      (number, i) => roles[i] === 'none' && isWorth(worthOf(number), amount),
    )
    if (at >= 0) roles[at] = 'price'
    return at < 0
  })
  for (const amount of left) {
    const free = numbers.flatMap((_, at) => (roles[at] === 'none' ? at : []))
    const sum = findSum(numbers, free, amount)
    if (!sum) return undefined
    sum.places.forEach((at, i) => {
      roles[at] = sum.roles[i]
    })
  }
  return roles
}

/**
 * Nobody can say whether a number is money in "have I spent 100 yet": only what was paid teaches it, and what
 * people talk of besides.
 */
const TELLING = /^(ADD_|OTHER|SMALL_TALK)/

function prepare(row) {
  const isTelling = TELLING.test(row.kind) && row.amounts
  const roles = isTelling ? rolesOf(numbersIn(row.text), row.amounts) : undefined
  let priced = 0
  const directions = roles?.map((role) => row.kindsOfAmounts?.[role === 'price' ? priced++ : 0])
  return { ...row, roles, ...(row.kindsOfAmounts && { directions }) }
}

/** The message of a row. One that is made of a frame is another one each time. */
export const toMessage = (row, random) => (row.frame ? prepare(fill(row, random)) : row)

/** What the app has to read right counts as often as so many other messages. */
const EXAMPLE = 10

/** How often each template is taught in a round. */
const FRAME = 2

/** The plainest ones, "coffee today 40", count more: rarer sentences with the same words outnumber them. */
const PLAIN_FRAME = 10
const isPlainFrame = (file) => file.includes('-plain-')

/**
 * All that is taught but the files named, such as "taught/en-7". Of `seldom`, which few people have written, every
 * round teaches the other half: more of them would teach how these write.
 */
export function readLessons(without = []) {
  const filesOf = (folder) =>
    filesIn(folder).filter((file) => !without.some((name) => file.includes(`/${name}.`)))
  const readAll = (folder) =>
    filesOf(folder).flatMap((file) =>
      readMessages(file).map((row) => prepare({ ...row, language: languageOf(file) })),
    )
  const plain = filesOf('frames').filter(isPlainFrame)
  const frames = filesOf('frames').filter((file) => !isPlainFrame(file))
  return {
    always: [
      ...readAll('taught'),
      ...Array(EXAMPLE).fill(readAll('examples')).flat(),
      ...Array(PLAIN_FRAME).fill(plain.flatMap(readFrames)).flat(),
    ],
    seldom: [
      ...readAll('bulk'),
      ...Array(FRAME).fill(frames.flatMap(readFrames)).flat(),
      ...readThings(),
    ],
  }
}

/** A little is left for what else might have been meant. */
const SURE = 0.97

/** For each name its shares among all of them. */
const sharesOf = (names) =>
  Object.fromEntries(
    names.map((name) => [
      name,
      Float32Array.from(names, (one) => (one === name ? SURE : 0) + (1 - SURE) / names.length),
    ]),
  )

const KIND_SHARES = sharesOf(KINDS)
const ROLE_SHARES = sharesOf(ROLES)
const CATEGORY_SHARES = sharesOf(CATEGORIES)
const INCOME = { ADD_INCOME: 0.98, ADD_EXPENSE: 0.02 }

/** What the files call otherwise than the app. */
const NAMES = { REPORT: 'REPORT_TRANSACTIONS', OTHER: 'MISC', SMALL_TALK: 'MISC' }

/** Of several kinds each has its part. */
function toShares(kinds) {
  const shares = kinds.map((kind) => KIND_SHARES[NAMES[kind] ?? kind])
  return shares[0].map((_, at) => shares.reduce((sum, one) => sum + one[at], 0) / shares.length)
}

/**
 * A message as the net sees it, and what it is to make of it. What nobody knows is left out. `directions` has the
 * kind of each number's payment, where they are of several.
 */
export function toLesson({ text, kind, roles, directions, category }) {
  const isPriced = (role) => isPayment(kind) && (role === 'price' || role === 'each')
  return {
    description: describe(text),
    wanted: {
      kinds: toShares(directions ? [...new Set(directions)] : [kind]),
      categories: CATEGORY_SHARES[category],
      numbers: roles?.map((role, at) => ({
        roles: ROLE_SHARES[role],
        income: isPriced(role) ? INCOME[directions?.[at] ?? kind] : undefined,
      })),
    },
  }
}
