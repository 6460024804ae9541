// One message is read as in the app, and what was missed goes back through the net.
import { apply } from '../../src/core/reading/applyLayer.ts'
import { addRows, lookAt, show } from '../../src/core/reading/judgeMessage.ts'
import {
  HIDDEN,
  INPUT,
  KINDS,
  LAYERS,
  READ,
  ROLES,
  TABLES,
} from '../../src/core/reading/netShape.ts'
import { consider, join, pass, sumUp, toShares } from '../../src/core/reading/netSteps.ts'
import { passBack, pullBack } from './backward.mjs'

// So much is hidden of what each part of the net is shown, so that it relies on no single thing.
const HIDDEN_WORDS = 0.25
const HIDDEN_INPUT = 0.1
const HIDDEN_FROM_JUDGES = 0.3
const HIDDEN_PAIRS = 0.4

/** How much a miss counts of what a payment is for, what a number is, and which way its money went. */
const CATEGORY = 0.8
const ROLE = 1.2
const INCOME = 0.7

/** Answers what each figure was multiplied with: those that are left stand for the hidden ones as well. */
function hide(figures, share, random) {
  const factors = new Float32Array(figures.length)
  for (let at = 0; at < figures.length; at++) {
    factors[at] = random() < share ? 0 : 1 / (1 - share)
    figures[at] *= factors[at]
  }
  return factors
}

/** Other messages have words that nobody has met: some lose their letters, or most of them. */
function hideLetters(rows, random) {
  if (random() >= HIDDEN_WORDS) return rows
  return random() < 0.5 ? rows.filter((_, at) => at === 0 || random() < 0.33) : []
}

/** The rows of a table that are looked at this time, and what they say together. */
function listen(weights, table, rows, random) {
  const heard = rows.filter(() => random() >= HIDDEN_PAIRS)
  const share = 1 / (1 - HIDDEN_PAIRS)
  const said = new Float32Array(table.columns)
  addRows(weights, table, heard, share, said, 0)
  return { heard, share, said }
}

/** `touch(table, row)` hears which rows have a gradient. */
function addToRows(gradient, table, rows, share, missed, missedAt, touch) {
  for (const row of rows) {
    touch(table, row)
    const to = table.at + row * table.columns
    for (let column = 0; column < table.columns; column++) {
      gradient[to + column] += share * missed[missedAt + column]
    }
  }
}

/** How far the shares are from what was wanted, `weight` times. In place. */
function toMisses(answers, wanted, weight) {
  toShares(answers)
  for (let at = 0; at < answers.length; at++) answers[at] = weight * (answers[at] - wanted[at])
}

/**
 * Asks a judge, to whose answers `said` is added. `compare` makes of the answers what was missed. Answers that, and
 * what was missed of what the judge has seen.
 */
function ask(weights, misses, [first, second], seen, said, random, compare) {
  const factors = hide(seen, HIDDEN_FROM_JUDGES, random)
  const made = consider(weights, first, seen)
  const missed = apply(weights, second, made, 1)
  for (let at = 0; at < missed.length; at++) missed[at] += said[at]
  compare(missed)
  misses.add(second, missed, made, 1)
  const missedMade = new Float32Array(made.length)
  pullBack(weights, second, missed, 1, missedMade)
  for (let at = 0; at < made.length; at++) if (made[at] <= 0) missedMade[at] = 0
  misses.add(first, missedMade, seen, 1)
  const missedSeen = new Float32Array(seen.length)
  pullBack(weights, first, missedMade, 1, missedSeen)
  for (let at = 0; at < seen.length; at++) missedSeen[at] *= factors[at]
  return { missed, missedSeen }
}

function add(sum, part, from = 0) {
  for (let at = 0; at < part.length; at++) sum[from + at] += part[at]
}

/** What the sentence asks for, and what a payment is for. Answers what was missed of the summary. */
function askOfWhole(weights, gradient, misses, { description, wanted }, whole, random, touch) {
  const table = TABLES.sentencePairs
  const { heard, share, said } = listen(weights, table, description.sentencePairs, random)
  const missedSaid = new Float32Array(table.columns)
  const missedWhole = new Float32Array(whole.length)
  for (const [judge, shares, from, weight] of [
    [LAYERS.kind, wanted.kinds, 0, 1],
    [LAYERS.category, wanted.categories, KINDS.length, CATEGORY],
  ]) {
    if (!shares) continue
    const { missed, missedSeen } = ask(
      weights,
      misses,
      judge,
      whole.slice(),
      said.subarray(from),
      random,
      (answers) => toMisses(answers, shares, weight),
    )
    missedSaid.set(missed, from)
    add(missedWhole, missedSeen)
  }
  addToRows(gradient, table, heard, share, missedSaid, 0, touch)
  return missedWhole
}

/** What each number is. Adds to `missedRead` what was missed of what was read there. */
function askOfNumbers(weights, gradient, misses, lesson, read, missedRead, random, touch) {
  const { description, wanted } = lesson
  const table = TABLES.numberPairs
  description.numberTokens.forEach((token, index) => {
    const number = wanted.numbers?.[index]
    if (!number) return
    const { heard, share, said } = listen(weights, table, description.numberPairs[index], random)
    const seen = lookAt(read, description.looks, token)
    const { missed, missedSeen } = ask(
      weights,
      misses,
      LAYERS.number,
      seen,
      said,
      random,
      (answers) => {
        const income = 1 / (1 + Math.exp(-answers[ROLES.length]))
        toMisses(answers.subarray(0, -1), number.roles, ROLE)
        answers[ROLES.length] = number.income === undefined ? 0 : INCOME * (income - number.income)
      },
    )
    addToRows(gradient, table, heard, share, missed, 0, touch)
    add(missedRead, missedSeen.subarray(0, READ), token * READ)
  })
}

/** Back through the summary, to what was read at each token. */
function sumUpBack(weights, misses, read, { shares, highest }, missedWhole, missedRead) {
  const count = shares.length
  const missedShares = new Float32Array(count)
  let mean = 0
  for (let token = 0; token < count; token++) {
    for (let unit = 0; unit < READ; unit++) {
      missedShares[token] += missedWhole[unit] * read[token * READ + unit]
      missedRead[token * READ + unit] += missedWhole[unit] * shares[token]
    }
    mean += missedShares[token] * shares[token]
  }
  const missedScores = missedShares.map((missed, token) => shares[token] * (missed - mean))
  highest.forEach((token, unit) => {
    missedRead[token * READ + unit] += missedWhole[READ + unit]
  })
  misses.add(LAYERS.attention, missedScores, read, count)
  pullBack(weights, LAYERS.attention, missedScores, count, missedRead)
}

/** One direction's part of what was missed */
function halfOf(missedRead, count, from) {
  const half = new Float32Array(count * HIDDEN)
  for (let token = 0; token < count; token++) {
    const start = token * READ + from
    half.set(missedRead.subarray(start, start + HIDDEN), token * HIDDEN)
  }
  return half
}

/**
 * Adds to the gradient, and to the misses that will be added to it, what a lesson teaches. It has the description of
 * a message and what is `wanted`: shares of `kinds` and `categories`, and of each number's `roles`, and how likely
 * its `income` is. What is left out nobody knows.
 */
export function study(weights, gradient, misses, lesson, random, touch) {
  const { description } = lesson
  const letters = description.letters.map((rows) => hideLetters(rows, random))
  const count = letters.length
  const input = show(weights, { ...description, letters })
  const factors = hide(input, HIDDEN_INPUT, random)
  const { forwardInput, forwardState, backwardInput, backwardState, attention } = LAYERS
  const forward = pass(weights, forwardInput, forwardState, input, count, false)
  const backward = pass(weights, backwardInput, backwardState, input, count, true)
  const read = join(forward.states, backward.states, count)
  const summary = sumUp(weights, attention, read, count)

  const missedRead = new Float32Array(read.length)
  const missedWhole = askOfWhole(weights, gradient, misses, lesson, summary.whole, random, touch)
  askOfNumbers(weights, gradient, misses, lesson, read, missedRead, random, touch)
  sumUpBack(weights, misses, read, summary, missedWhole, missedRead)

  const missedInput = new Float32Array(input.length)
  for (const [passage, inputLayer, stateLayer, isBackward] of [
    [forward, forwardInput, forwardState, false],
    [backward, backwardInput, backwardState, true],
  ]) {
    const missed = halfOf(missedRead, count, isBackward ? HIDDEN : 0)
    const layers = { inputLayer, stateLayer }
    passBack(weights, misses, layers, input, isBackward, passage, missed, missedInput)
  }
  for (let at = 0; at < input.length; at++) missedInput[at] *= factors[at]
  letters.forEach((rows, token) => {
    addToRows(gradient, TABLES.letters, rows, 1 / rows.length, missedInput, token * INPUT, touch)
  })
}
