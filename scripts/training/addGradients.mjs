// Computes the gradients of one training sample. The forward pass uses the app's own functions.

import {
  applyGru,
  applyReluLayer,
  applySoftmax,
  joinStates,
  poolStates,
} from '../../src/core/analysis/modelLayers.ts'
import {
  GRU_INPUT_SIZE,
  GRU_UNITS,
  LAYERS,
  MESSAGE_KINDS,
  NUMBER_ROLES,
  STATE_SIZE,
  TABLES,
} from '../../src/core/analysis/modelLayout.ts'
import { createGruInput, createNumberHeadInput, sumRows } from '../../src/core/analysis/runModel.ts'
import { backpropagateGru } from './backpropagation.mjs'
import { addInputGradient, applyLayer } from './denseLayers.mjs'

// Dropout rates
const WORD_DROPOUT = 0.25
const INPUT_DROPOUT = 0.1
const HEAD_DROPOUT = 0.3
const BIGRAM_DROPOUT = 0.4

// Weights of the parts of the loss. The kind of the message has the weight 1.
const CATEGORY_WEIGHT = 1.1
const ROLE_WEIGHT = 1.2
const INCOME_WEIGHT = 0.7

/** Applies dropout in place and returns the factor of each value. */
function applyDropout(values, rate, random) {
  const factors = new Float32Array(values.length)
  for (let at = 0; at < values.length; at++) {
    factors[at] = random() < rate ? 0 : 1 / (1 - rate)
    values[at] *= factors[at]
  }
  return factors
}

/** Drops some or all n-grams of a word at random, so that the model can also read messages with unknown words. */
function dropNgrams(rows, random) {
  if (random() >= WORD_DROPOUT) return rows
  return random() < 0.5 ? rows.filter((_, at) => at === 0 || random() < 0.33) : []
}

/** Applies the linear model with dropout. Returns the remaining rows as well, because only they get a gradient. */
function applyLinearModel({ weights, random }, table, rows) {
  const remaining = rows.filter(() => random() >= BIGRAM_DROPOUT)
  const scale = 1 / (1 - BIGRAM_DROPOUT)
  return { rows: remaining, scale, logits: sumRows(weights, table, remaining, scale) }
}

function addToRows({ gradients, touchRow }, table, rows, scale, gradient) {
  for (const row of rows) {
    touchRow(table, row)
    const to = table.at + row * table.columns
    for (let column = 0; column < table.columns; column++) {
      gradients[to + column] += scale * gradient[column]
    }
  }
}

/** Replaces logits by the gradient of their cross-entropy loss. */
function replaceByGradient(context, logits, targets, weight) {
  applySoftmax(logits)
  for (let at = 0; at < logits.length; at++) {
    const difference = weight * (logits[at] - targets[at])
    context.error += Math.abs(difference)
    logits[at] = context.scale * difference
  }
}

/**
 * Runs a head forward and back. `computeGradient` replaces the logits by their gradient. Returns this gradient and that
 * of the input.
 */
function trainHead(context, [hiddenLayer, outputLayer], input, linearLogits, computeGradient) {
  const { weights, queue, random } = context
  const factors = applyDropout(input, HEAD_DROPOUT, random)
  const hidden = applyReluLayer(weights, hiddenLayer, input)
  const gradient = applyLayer(weights, outputLayer, hidden, 1)
  for (let at = 0; at < gradient.length; at++) gradient[at] += linearLogits[at]
  computeGradient(gradient)

  queue.add(outputLayer, gradient, hidden, 1)
  const hiddenGradient = new Float32Array(hidden.length)
  addInputGradient(weights, outputLayer, gradient, hiddenGradient)
  for (let at = 0; at < hidden.length; at++) if (hidden[at] <= 0) hiddenGradient[at] = 0
  queue.add(hiddenLayer, hiddenGradient, input, 1)
  const inputGradient = new Float32Array(input.length)
  addInputGradient(weights, hiddenLayer, hiddenGradient, inputGradient)
  for (let at = 0; at < input.length; at++) inputGradient[at] *= factors[at]
  return { gradient, inputGradient }
}

function addTo(sum, values, from = 0) {
  for (let at = 0; at < values.length; at++) sum[from + at] += values[at]
}

/** Trains the heads for the kind and the category of the message. Returns the gradient of the pooled vector. */
function trainMessageHeads(context, { description, targets }, vector) {
  const linear = applyLinearModel(context, TABLES.bigrams, description.bigrams)
  const linearGradient = new Float32Array(linear.logits.length)
  const vectorGradient = new Float32Array(vector.length)
  for (const [head, headTargets, from, weight] of [
    [LAYERS.kind, targets.kinds, 0, 1],
    [LAYERS.category, targets.categories, MESSAGE_KINDS.length, CATEGORY_WEIGHT],
  ]) {
    if (!headTargets) continue
    const linearLogits = linear.logits.subarray(from)
    const { gradient, inputGradient } = trainHead(
      context,
      head,
      vector.slice(),
      linearLogits,
      (logits) => replaceByGradient(context, logits, headTargets, weight),
    )
    linearGradient.set(gradient, from)
    addTo(vectorGradient, inputGradient)
  }
  addToRows(context, TABLES.bigrams, linear.rows, linear.scale, linearGradient)
  return vectorGradient
}

/** Trains the head for the roles of numbers. Adds the gradient of the states to `statesGradient`. */
function trainNumberHead(context, { description, targets }, states, statesGradient) {
  const { features, numberTokens, numberBigrams } = description
  numberTokens.forEach((token, index) => {
    const numberTargets = targets.numbers?.[index]
    if (!numberTargets) return
    const linear = applyLinearModel(context, TABLES.numberBigrams, numberBigrams[index])
    const { gradient, inputGradient } = trainHead(
      context,
      LAYERS.number,
      createNumberHeadInput(states, features, token),
      linear.logits,
      (logits) => {
        const income = 1 / (1 + Math.exp(-logits[NUMBER_ROLES.length]))
        replaceByGradient(context, logits.subarray(0, -1), numberTargets.roles, ROLE_WEIGHT)
        const difference =
          numberTargets.income === undefined ? 0 : INCOME_WEIGHT * (income - numberTargets.income)
        context.error += Math.abs(difference)
        logits[NUMBER_ROLES.length] = context.scale * difference
      },
    )
    addToRows(context, TABLES.numberBigrams, linear.rows, linear.scale, gradient)
    addTo(statesGradient, inputGradient.subarray(0, STATE_SIZE), token * STATE_SIZE)
  })
}

/** Backpropagates through `pool`. Adds the gradient of the states to `statesGradient`. */
function backpropagatePool({ weights, queue }, states, pooled, gradient, statesGradient) {
  const { attention, highest } = pooled
  const count = attention.length
  const attentionGradient = new Float32Array(count)
  let mean = 0
  for (let token = 0; token < count; token++) {
    for (let unit = 0; unit < STATE_SIZE; unit++) {
      attentionGradient[token] += gradient[unit] * states[token * STATE_SIZE + unit]
      statesGradient[token * STATE_SIZE + unit] += gradient[unit] * attention[token]
    }
    mean += attentionGradient[token] * attention[token]
  }
  const logitsGradient = attentionGradient.map((value, token) => attention[token] * (value - mean))
  highest.forEach((token, unit) => {
    statesGradient[token * STATE_SIZE + unit] += gradient[STATE_SIZE + unit]
  })
  const [layer] = LAYERS.attention
  queue.add(layer, logitsGradient, states, count)
  addInputGradient(weights, layer, logitsGradient, statesGradient)
}

/** Returns the half of the states' gradient that belongs to one direction. Its units begin at `from`. */
function getDirectionGradient(gradient, from) {
  const half = new Float32Array(gradient.length / 2)
  for (let to = 0; to < half.length; to += GRU_UNITS) {
    half.set(gradient.subarray(2 * to + from, 2 * to + from + GRU_UNITS), to)
  }
  return half
}

/**
 * Adds the gradients of a sample: those of table rows to `context.gradients`, and those of layers to `context.queue`.
 * Multiplies them by `context.scale`, and adds the error of the predictions to `context.error`.
 */
export function addGradients(context, sample) {
  const { weights, random } = context
  const ngrams = sample.description.ngrams.map((rows) => dropNgrams(rows, random))
  const input = createGruInput(weights, { ...sample.description, ngrams })
  const factors = applyDropout(input, INPUT_DROPOUT, random)
  const forward = applyGru(weights, 'forward', input)
  const backward = applyGru(weights, 'backward', input)
  const states = joinStates(forward.states, backward.states)
  const pooled = poolStates(weights, LAYERS.attention[0], states)

  const statesGradient = new Float32Array(states.length)
  const vectorGradient = trainMessageHeads(context, sample, pooled.vector)
  trainNumberHead(context, sample, states, statesGradient)
  backpropagatePool(context, states, pooled, vectorGradient, statesGradient)

  const inputGradient = new Float32Array(input.length)
  backpropagateGru(context, forward, getDirectionGradient(statesGradient, 0), inputGradient)
  backpropagateGru(
    context,
    backward,
    getDirectionGradient(statesGradient, GRU_UNITS),
    inputGradient,
  )
  for (let at = 0; at < input.length; at++) inputGradient[at] *= factors[at]
  ngrams.forEach((rows, token) => {
    const tokenGradient = inputGradient.subarray(token * GRU_INPUT_SIZE)
    addToRows(context, TABLES.ngrams, rows, 1 / rows.length, tokenGradient)
  })
}
