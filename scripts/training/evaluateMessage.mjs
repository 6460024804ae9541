import './resolveAppImports.mjs'
import { PAYMENT_KINDS } from './readMessages.mjs'

const { MessageAnalyzer } = await import('../../src/chat/understand/MessageAnalyzer.ts')
const { findCorrection: readCorrection } = await import(
  '../../src/chat/understand/findCorrection.ts'
)
const { analyzeAmount } = await import('../../src/core/analysis/analyzeAmount.ts')
const { analyzePaymentMessage } = await import('../../server/chat/analyzePaymentMessage.ts')

/** The intents that are correct for each kind of request. */
const REQUEST_INTENTS = {
  LIST: /^LIST/,
  REPORT: /^REPORT_(?!BUG)/,
  UPDATE: /^(UPDATE|CHANGE|EDIT|IS_|TOGGLE_TRANSACTION|ADD_TAGS)/,
  DELETE: /^DELETE/,
  HELP: /^(HELP|TUTORIAL)/,
  CANCEL: /^(CANCEL|DECLINE)/,
}

/** Analyzes a text as the app does, and returns its intents and payments. */
function analyze(text, language) {
  const entries = MessageAnalyzer.getAction(text, language)
  // The app records a correction as a payment if it does not match the previous one: "no, bus 2".
  const payment = readCorrection(entries)?.payment
  const parts = payment ? [payment] : entries.reverse()
  const getIntent = ({ actions }) => actions[0]?.type ?? ''
  const payments = parts
    .filter((part) => PAYMENT_KINDS.includes(getIntent(part)))
    .map((part) => ({
      kind: getIntent(part),
      category: analyzePaymentMessage(part.message, 'UTC').category,
      ...analyzeAmount(part.message),
    }))
  return { intents: parts.map(getIntent), payments }
}

/** Whether two amounts are equal except for a rounding error: 70 pence are 0.7000000000000001 pounds. */
const isSameAmount = (one, other) => Math.abs(one - other) < 1e-9 * other

/** Whether the amounts are the expected ones. In đồng, "cf 20" is 20,000. */
const hasSameAmounts = (amounts, expected) =>
  amounts.length === expected.length &&
  amounts.every(
    (amount, at) => isSameAmount(amount, expected[at]) || isSameAmount(amount * 1000, expected[at]),
  )

function checkPayment(expected, { payments }) {
  if (!payments.length) {
    const isAccepted = expected.kinds.some((kind) => !PAYMENT_KINDS.includes(kind))
    return { payments: isAccepted, '- recorded': isAccepted }
  }
  const amounts = payments.map(({ amount }) => amount)
  const hasAmounts = [expected.amounts, expected.otherAmounts].some((one) =>
    hasSameAmounts(amounts, one),
  )
  const hasDirection = payments.every(({ kind }) => expected.kinds.includes(kind))
  const hasCurrency =
    !expected.currency ||
    payments.every(({ currencies }) => currencies?.includes(expected.currency))
  return {
    payments: hasAmounts && hasDirection && hasCurrency,
    '- recorded': true,
    '- amounts': hasAmounts,
    '- direction': hasDirection,
    '- currency': hasCurrency,
    ...(expected.category && {
      categories: payments.every(({ category }) => category === expected.category),
    }),
  }
}

function checkOther(expected, { intents, payments }) {
  const accepted = expected.kinds.flatMap((kind) => REQUEST_INTENTS[kind] ?? [])
  const hasIntent = intents.some((intent) => accepted.some((pattern) => pattern.test(intent)))
  const hasNoPayment =
    !payments.length || expected.kinds.some((kind) => PAYMENT_KINDS.includes(kind))
  const isSmallTalkAccepted = expected.kinds.some((kind) => !(kind in REQUEST_INTENTS))
  return {
    'nothing recorded': hasNoPayment,
    ...(expected.kind in REQUEST_INTENTS && {
      requests: hasIntent || (hasNoPayment && isSmallTalkAccepted),
    }),
  }
}

/** Compares the app's analysis of a message with the expected one. Returns the result of each check, and a summary. */
export function evaluateMessage(message, language) {
  const analysis = analyze(message.text, language)
  const checks = PAYMENT_KINDS.includes(message.kind)
    ? checkPayment(message, analysis)
    : checkOther(message, analysis)
  const payments = analysis.payments.map(({ kind, amount, currencies = [''], category }) =>
    [kind, amount, currencies[0], category].filter(Boolean).join(' '),
  )
  return { checks, summary: payments.join('; ') || analysis.intents.join(', ') }
}
