// One message goes forward through the net, as in the app, and what its answers lack goes back as a gradient.
import { embed, lookAt, sumRows } from '../../src/core/reading/judgeMessage.ts'
import {
  INPUT,
  KINDS,
  LAYERS,
  ROLES,
  STATE,
  TABLES,
  UNITS,
} from '../../src/core/reading/netShape.ts'
import { applyRelu, concatenate, gru, pool, softmax } from '../../src/core/reading/netSteps.ts'
import { gruBack } from './backward.mjs'
import { apply, applyBack } from './layers.mjs'

// The rates of dropout
const WORD_DROPOUT = 0.25
const INPUT_DROPOUT = 0.1
const HEAD_DROPOUT = 0.3
const BIGRAM_DROPOUT = 0.4

// What each part of the loss weighs, beside that of the kind
const CATEGORY = 1.1
const ROLE = 1.2
const INCOME = 0.7

/** Works in place, and answers what each value was multiplied with. */
function dropout(values, rate, random) {
  const factors = new Float32Array(values.length)
  for (let at = 0; at < values.length; at++) {
    factors[at] = random() < rate ? 0 : 1 / (1 - rate)
    values[at] *= factors[at]
  }
  return factors
}

/** Other messages have words that nobody has met: some lose their n-grams, or most of them. */
function dropNgrams(rows, random) {
  if (random() >= WORD_DROPOUT) return rows
  return random() < 0.5 ? rows.filter((_, at) => at === 0 || random() < 0.33) : []
}

/** The linear model on those of the rows that dropout leaves. */
function applyLinear({ weights, random }, table, rows) {
  const left = rows.filter(() => random() >= BIGRAM_DROPOUT)
  const share = 1 / (1 - BIGRAM_DROPOUT)
  return { left, share, logits: sumRows(weights, table, left, share) }
}

function addToRows({ gradients, touch }, table, rows, share, gradient) {
  for (const row of rows) {
    touch(table, row)
    const to = table.at + row * table.columns
    for (let column = 0; column < table.columns; column++) {
      gradients[to + column] += share * gradient[column]
    }
  }
}

/** The gradient of the cross-entropy, in place of the logits. */
function crossEntropyBack(context, logits, wanted, weight) {
  softmax(logits)
  for (let at = 0; at < logits.length; at++) {
    const miss = weight * (logits[at] - wanted[at])
    context.miss += Math.abs(miss)
    logits[at] = context.scale * miss
  }
}

/**
 * Forward and back through a head, to whose logits those of the linear model are added. `lossBack` puts the gradient
 * in place of the logits. Answers that, and the one of the input.
 */
function studyHead({ weights, tape, random }, [hiddenLayer, outputLayer], input, linear, lossBack) {
  const factors = dropout(input, HEAD_DROPOUT, random)
  const hidden = applyRelu(weights, hiddenLayer, input)
  const gradient = apply(weights, outputLayer, hidden, 1)
  for (let at = 0; at < gradient.length; at++) gradient[at] += linear[at]
  lossBack(gradient)

  tape.add(outputLayer, gradient, hidden, 1)
  const hiddenGradient = new Float32Array(hidden.length)
  applyBack(weights, outputLayer, gradient, hiddenGradient)
  for (let at = 0; at < hidden.length; at++) if (hidden[at] <= 0) hiddenGradient[at] = 0
  tape.add(hiddenLayer, hiddenGradient, input, 1)
  const inputGradient = new Float32Array(input.length)
  applyBack(weights, hiddenLayer, hiddenGradient, inputGradient)
  for (let at = 0; at < input.length; at++) inputGradient[at] *= factors[at]
  return { gradient, inputGradient }
}

function add(sum, part, from = 0) {
  for (let at = 0; at < part.length; at++) sum[from + at] += part[at]
}

/** What the message asks for, and what a payment is for. Answers the gradient of the pooled vector. */
function studyMessage(context, { description, wanted }, vector) {
  const linear = applyLinear(context, TABLES.bigrams, description.bigrams)
  const linearGradient = new Float32Array(linear.logits.length)
  const vectorGradient = new Float32Array(vector.length)
  for (const [head, shares, from, weight] of [
    [LAYERS.kind, wanted.kinds, 0, 1],
    [LAYERS.category, wanted.categories, KINDS.length, CATEGORY],
  ]) {
    if (!shares) continue
    const logits = linear.logits.subarray(from)
    const { gradient, inputGradient } = studyHead(context, head, vector.slice(), logits, (own) =>
      crossEntropyBack(context, own, shares, weight),
    )
    linearGradient.set(gradient, from)
    add(vectorGradient, inputGradient)
  }
  addToRows(context, TABLES.bigrams, linear.left, linear.share, linearGradient)
  return vectorGradient
}

/** What each number is. Adds the gradient of the states. */
function studyNumbers(context, { description, wanted }, states, statesGradient) {
  const { features, numberTokens, numberBigrams } = description
  numberTokens.forEach((token, index) => {
    const number = wanted.numbers?.[index]
    if (!number) return
    const linear = applyLinear(context, TABLES.numberBigrams, numberBigrams[index])
    const input = lookAt(states, features, token)
    const { gradient, inputGradient } = studyHead(
      context,
      LAYERS.number,
      input,
      linear.logits,
      (logits) => {
        const income = 1 / (1 + Math.exp(-logits[ROLES.length]))
        crossEntropyBack(context, logits.subarray(0, -1), number.roles, ROLE)
        const miss = number.income === undefined ? 0 : INCOME * (income - number.income)
        context.miss += Math.abs(miss)
        logits[ROLES.length] = context.scale * miss
      },
    )
    addToRows(context, TABLES.numberBigrams, linear.left, linear.share, gradient)
    add(statesGradient, inputGradient.subarray(0, STATE), token * STATE)
  })
}

/** Back through `pool`. Adds the gradient of the states. */
function poolBack({ weights, tape }, states, { attention, highest }, gradient, statesGradient) {
  const count = attention.length
  const attentionGradient = new Float32Array(count)
  let mean = 0
  for (let token = 0; token < count; token++) {
    for (let unit = 0; unit < STATE; unit++) {
      attentionGradient[token] += gradient[unit] * states[token * STATE + unit]
      statesGradient[token * STATE + unit] += gradient[unit] * attention[token]
    }
    mean += attentionGradient[token] * attention[token]
  }
  const logitsGradient = attentionGradient.map((own, token) => attention[token] * (own - mean))
  highest.forEach((token, unit) => {
    statesGradient[token * STATE + unit] += gradient[STATE + unit]
  })
  const [layer] = LAYERS.attention
  tape.add(layer, logitsGradient, states, count)
  applyBack(weights, layer, logitsGradient, statesGradient)
}

/** The part of one direction, whose units begin at `from` */
function halfOf(gradient, from) {
  const half = new Float32Array(gradient.length / 2)
  for (let to = 0; to < half.length; to += UNITS) {
    half.set(gradient.subarray(2 * to + from, 2 * to + from + UNITS), to)
  }
  return half
}

/**
 * Adds what a lesson teaches to the `gradients` of the tables, and notes on the `tape` what it does to the layers. A
 * lesson has the description of a message and what is `wanted`: shares of `kinds` and `categories`, and of each
 * number's `roles`, and how likely its `income` is. What is left out nobody knows. `touch(table, row)` hears which
 * rows have a gradient. The gradient counts `scale` times; how large it is without that is added to `miss`.
 */
export function study(context, lesson) {
  const { weights, random } = context
  const ngrams = lesson.description.ngrams.map((rows) => dropNgrams(rows, random))
  const input = embed(weights, { ...lesson.description, ngrams })
  const factors = dropout(input, INPUT_DROPOUT, random)
  const forward = gru(weights, 'forward', input)
  const backward = gru(weights, 'backward', input)
  const states = concatenate(forward.states, backward.states)
  const pooled = pool(weights, LAYERS.attention[0], states)

  const statesGradient = new Float32Array(states.length)
  const vectorGradient = studyMessage(context, lesson, pooled.vector)
  studyNumbers(context, lesson, states, statesGradient)
  poolBack(context, states, pooled, vectorGradient, statesGradient)

  const inputGradient = new Float32Array(input.length)
  gruBack(context, forward, halfOf(statesGradient, 0), inputGradient)
  gruBack(context, backward, halfOf(statesGradient, UNITS), inputGradient)
  for (let at = 0; at < input.length; at++) inputGradient[at] *= factors[at]
  ngrams.forEach((rows, token) => {
    const own = inputGradient.subarray(token * INPUT)
    addToRows(context, TABLES.ngrams, rows, 1 / rows.length, own)
  })
}
