// Several threads share each batch of messages. Each slice of a batch has a gradient of its own, and these are added
// in their order: what is learned does not depend on how many threads there are.
import { TABLES_AT, WEIGHTS } from '../../src/core/reading/netShape.ts'
import { Tape } from './backward.mjs'
import { newRandom } from './random.mjs'
import { firstRow, ROWS, SLICES, tables } from './sharedMemory.mjs'
import { study } from './study.mjs'

const BATCH = 120
const RATE = 0.005
/** Draws every weight that moves back to nothing. */
const DECAY = 0.05
/** How much of the last gradients is remembered, and of their squares. */
const MOMENTUM = 0.9
const MEMORY = 0.999

/** Goes on when all threads are here. */
function meet({ barrier, threads }) {
  const turn = Atomics.load(barrier, 1)
  if (Atomics.add(barrier, 0, 1) + 1 < threads) {
    while (Atomics.load(barrier, 1) === turn) Atomics.wait(barrier, 1, turn)
    return
  }
  Atomics.store(barrier, 0, 0)
  Atomics.add(barrier, 1, 1)
  Atomics.notify(barrier, 1)
}

/** Moves weights against their gradient, and forgets that. */
function move({ weights, gradients, means, squares }, from, to, rate, step) {
  const meanScale = 1 / (1 - MOMENTUM ** step)
  const squareScale = 1 / (1 - MEMORY ** step)
  for (let at = from; at < to; at++) {
    let slope = 0
    for (let own = at; own < gradients.length; own += WEIGHTS) {
      slope += gradients[own]
      gradients[own] = 0
    }
    means[at] = MOMENTUM * means[at] + (1 - MOMENTUM) * slope
    squares[at] = MEMORY * squares[at] + (1 - MEMORY) * slope * slope
    const change = (means[at] * meanScale) / (Math.sqrt(squares[at] * squareScale) + 1e-8)
    weights[at] -= rate * (change + DECAY * weights[at])
  }
}

/** This thread's part of the layers, and those of its rows that were touched. */
function moveOwn(shared, own, rate, step) {
  const { threads, touched } = shared
  const border = (thread) => Math.floor((TABLES_AT * thread) / threads)
  move(shared, border(own), border(own + 1), rate, step)
  for (const table of tables) {
    for (let row = own; row < table.rows; row += threads) {
      let isTouched = false
      for (let at = firstRow.get(table) + row; at < touched.length; at += ROWS) {
        if (touched[at]) isTouched = true
        touched[at] = 0
      }
      const at = table.at + row * table.columns
      if (isTouched) move(shared, at, at + table.columns, rate, step)
    }
  }
}

/** Slowly at first, soon fast, and ever slower towards the end. */
function paceAt(done) {
  const START = 0.15
  return done < START
    ? 0.04 + 0.48 * (1 - Math.cos((Math.PI * done) / START))
    : 0.5 * (1 + Math.cos((Math.PI * (done - START)) / (1 - START)))
}

/**
 * What the net already knows is taught in a part of the rounds, and counts the more there: importance sampling. From
 * `UNKNOWN` on a message is taught each time.
 */
const UNKNOWN = 0.5
const LEAST = 0.2
export const shareOf = (miss) => Math.min(1, Math.max(LEAST, miss / UNKNOWN))

/**
 * The part of one thread. `plan()` gives the places of the messages of a round, `toLesson(place, random)` what one
 * teaches this time; `tell(round)` hears when a round is over.
 */
export function learn(shared, own, { rounds, plan, seed, toLesson, tell }) {
  const { threads, weights, gradients, touched, asked, misses } = shared
  const tape = new Tape()
  let step = 0

  function studySlice(slice, round, messages, start) {
    const touch = (table, row) => {
      touched[slice * ROWS + firstRow.get(table) + row] = 1
    }
    const own = gradients.subarray(slice * WEIGHTS, (slice + 1) * WEIGHTS)
    const end = start + (BATCH * (slice + 1)) / SLICES
    for (let at = start + (BATCH * slice) / SLICES; at < end; at++) {
      const place = messages[at]
      const random = newRandom(seed + 7919 * (round * misses.length + place))
      const scale = 1 / shareOf(misses[place])
      const context = { weights, gradients: own, tape, random, touch, scale, miss: 0 }
      study(context, toLesson(place, random))
      misses[place] = context.miss
    }
    tape.addTo(own)
  }

  /** Each thread takes the next slice of a batch until there is none, and asks once in vain. */
  const takeSlice = () => Atomics.add(asked, 0, 1) - step * (SLICES + threads)

  for (let round = 0; round < rounds; round++) {
    const messages = plan()
    // Nothing changes before all have planned the same.
    meet(shared)
    for (let start = 0; start + BATCH <= messages.length; start += BATCH) {
      for (let slice = takeSlice(); slice < SLICES; slice = takeSlice()) {
        studySlice(slice, round, messages, start)
      }
      meet(shared)
      step++
      const done = (round + (start + BATCH) / messages.length) / rounds
      moveOwn(shared, own, RATE * paceAt(done), step)
      meet(shared)
    }
    tell(round)
  }
}
