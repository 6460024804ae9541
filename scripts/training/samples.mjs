// Prepares training samples: the description of a message and the predictions that the model should make for it.

import { subtractDiscount } from '../../src/core/analysis/calculatePrices.ts'
import { createModelInput } from '../../src/core/analysis/createModelInput.ts'
import { getMoneyValue } from '../../src/core/analysis/findNumbers.ts'
import {
  MESSAGE_KINDS,
  NUMBER_ROLES,
  PAYMENT_CATEGORIES,
} from '../../src/core/analysis/modelLayout.ts'
import { findNumbersInText } from './findNumbersInText.mjs'
import { readItems } from './readItems.mjs'
import { getLanguage, listFiles, readMessages } from './readMessages.mjs'
import { fillTemplate, readTemplates } from './templates.mjs'

const isPayment = (kind) => kind.startsWith('ADD_')

/** Whether a number stands for an amount. In đồng, "cf 20" is 20,000. */
const matchesAmount = (value, amount) =>
  [value, value * 1000].some((worth) => Math.abs(worth - amount) <= 1e-6 * amount)

/** The ways in which two numbers result in an amount, with the roles of these numbers. */
const CALCULATIONS = [
  { roles: ['each', 'count'], calculate: (a, b) => (Number.isInteger(b) ? a * b : Number.NaN) },
  { roles: ['price', 'less'], calculate: subtractDiscount },
  {
    roles: ['price', 'sharers'],
    calculate: (a, b) => (Number.isInteger(b) && b > 1 ? a / b : Number.NaN),
  },
]

/** Finds two numbers that result in an amount: "4 balls at 2.50 each" for 10. Prefers those with the highest price. */
function findCalculation(numbers, candidates, amount) {
  for (const { roles, calculate } of CALCULATIONS) {
    const pairs = candidates.flatMap((a) => candidates.filter((b) => b !== a).map((b) => [a, b]))
    const [best] = pairs
      .filter(([a, b]) =>
        matchesAmount(calculate(getMoneyValue(numbers[a]), numbers[b].value), amount),
      )
      // In "4 hours 520 split by 4", the last 4 is the number of people.
      .sort(
        ([a, b], [c, d]) =>
          numbers[c].value - numbers[a].value || (roles.includes('sharers') ? d - b : b - d),
      )
    if (best) return { indexes: best, roles }
  }
  return undefined
}

/** Returns the role of each number of a payment. Undefined if the numbers do not result in the amounts. */
function findRoles(numbers, amounts) {
  const roles = numbers.map(() => 'none')
  const remaining = amounts.filter((amount) => {
    const index = numbers.findIndex(
      (number, i) => roles[i] === 'none' && matchesAmount(getMoneyValue(number), amount),
    )
    if (index >= 0) roles[index] = 'price'
    return index < 0
  })
  for (const amount of remaining) {
    const candidates = numbers.flatMap((_, index) => (roles[index] === 'none' ? index : []))
    const calculation = findCalculation(numbers, candidates, amount)
    if (!calculation) return undefined
    calculation.indexes.forEach((index, i) => {
      roles[index] = calculation.roles[i]
    })
  }
  return roles
}

/** Kinds whose numbers have clear roles. In "have I spent 100 yet", it is unclear whether 100 is money. */
const KINDS_WITH_ROLES = /^(ADD_|OTHER|SMALL_TALK)/

function addRoles(message) {
  const hasRoles = KINDS_WITH_ROLES.test(message.kind) && message.amounts
  const roles = hasRoles ? findRoles(findNumbersInText(message.text), message.amounts) : undefined
  let priceIndex = 0
  const directions = roles?.map(
    (role) => message.kindsOfAmounts?.[role === 'price' ? priceIndex++ : 0],
  )
  return { ...message, roles, ...(message.kindsOfAmounts && { directions }) }
}

/** Returns the message of a source. A template results in a different message each time. */
export const createMessage = (source, random) =>
  source.template ? addRoles(fillTemplate(source, random)) : source

/** How often each of the `examples` occurs in a round. */
const EXAMPLE_REPEATS = 10

/**
 * How often each of the `months` occurs in a round. They show best what users write, and messages that are similar but
 * rarer would otherwise dominate.
 */
const MONTH_REPEATS = 2

/** How often each template occurs in a round. */
const TEMPLATE_REPEATS = 2

/**
 * How often each template in files named "-plain-" occurs in a round. These are the most common sentences, such as
 * "coffee today 40". With fewer repeats, the model misreads them, because many rare sentences have the same words.
 */
const PLAIN_TEMPLATE_REPEATS = 10
const isPlainTemplateFile = (file) => file.includes('-plain-')

/**
 * Reads all sources of messages, except for the files `without`, such as "messages/en-7". Each round uses all `always`
 * and half of the `rotating` sources. The latter are by few writers, whose style would otherwise dominate.
 */
export function readSources(without = []) {
  const filesOf = (folder) =>
    listFiles(folder).filter((file) => !without.some((name) => file.includes(`/${name}.`)))
  const readAll = (folder) =>
    filesOf(folder).flatMap((file) =>
      readMessages(file).map((message) => addRoles({ ...message, language: getLanguage(file) })),
    )
  const repeat = (sources, count) => Array(count).fill(sources).flat()
  const templates = filesOf('templates').flatMap((file) =>
    repeat(
      readTemplates(file),
      isPlainTemplateFile(file) ? PLAIN_TEMPLATE_REPEATS : TEMPLATE_REPEATS,
    ),
  )
  return {
    always: [
      ...readAll('messages'),
      ...repeat(readAll('examples'), EXAMPLE_REPEATS),
      ...repeat(readAll('months'), MONTH_REPEATS),
      ...templates,
      ...readItems(),
    ],
    rotating: readAll('bulk'),
  }
}

/** The target probability of the correct class. The rest is divided between all classes (label smoothing). */
const CORRECT_PROBABILITY = 0.97

/** Returns for each class the target probabilities of all classes. */
const createTargets = (classes) =>
  Object.fromEntries(
    classes.map((correct) => [
      correct,
      Float32Array.from(
        classes,
        (one) =>
          (one === correct ? CORRECT_PROBABILITY : 0) + (1 - CORRECT_PROBABILITY) / classes.length,
      ),
    ]),
  )

const KIND_TARGETS = createTargets(MESSAGE_KINDS)
const ROLE_TARGETS = createTargets(NUMBER_ROLES)
const CATEGORY_TARGETS = createTargets(PAYMENT_CATEGORIES)
const INCOME_TARGETS = { ADD_INCOME: 0.98, ADD_EXPENSE: 0.02 }

/** The model's names for kinds that the files name differently. */
const MODEL_KINDS = { REPORT: 'REPORT_TRANSACTIONS', OTHER: 'MISC', SMALL_TALK: 'MISC' }

/** Returns the target probabilities of a message with one or more kinds. */
function averageKindTargets(kinds) {
  const targets = kinds.map((kind) => KIND_TARGETS[MODEL_KINDS[kind] ?? kind])
  return targets[0].map(
    (_, index) => targets.reduce((sum, one) => sum + one[index], 0) / targets.length,
  )
}

/** Creates the training sample of a message. Unknown targets are undefined, and do not affect the training. */
export function createSample({ text, kind, roles, directions, category }) {
  const isPrice = (role) => isPayment(kind) && (role === 'price' || role === 'each')
  return {
    description: createModelInput(text),
    targets: {
      kinds: averageKindTargets(directions ? [...new Set(directions)] : [kind]),
      categories: CATEGORY_TARGETS[category],
      numbers: roles?.map((role, index) => ({
        roles: ROLE_TARGETS[role],
        income: isPrice(role) ? INCOME_TARGETS[directions?.[index] ?? kind] : undefined,
      })),
    },
  }
}
