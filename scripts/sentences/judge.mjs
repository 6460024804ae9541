// Holds what the app reads in a message against what a sensible person expects of it.
import './appModules.mjs'

const { MessageAnalyzer } = await import('../../src/chat/understand/MessageAnalyzer.ts')
const { readCorrection } = await import('../../src/chat/understand/readCorrection.ts')
const { analyzeAmount } = await import('../../src/core/reading/analyzeAmount.ts')
const { analyzeMessage } = await import('../../server/chat/analysis.ts')

const PAYMENTS = ['ADD_EXPENSE', 'ADD_INCOME']

/** The intents that answer a wish. */
const WISHES = {
  LIST: /^LIST/,
  REPORT: /^REPORT_(?!BUG)/,
  UPDATE: /^(UPDATE|CHANGE|EDIT|IS_|TOGGLE_TRANSACTION|ADD_TAGS)/,
  DELETE: /^DELETE/,
  HELP: /^(HELP|TUTORIAL)/,
  CANCEL: /^(CANCEL|DECLINE)/,
}

function read(text, language) {
  const entries = MessageAnalyzer.getAction(text, language)
  // The app records a correction as a payment if it does not match the previous one: "no, bus 2".
  const payment = readCorrection(entries)?.payment
  const parts = payment ? [payment] : entries.reverse()
  const kindOf = ({ actions }) => actions[0]?.type ?? ''
  const payments = parts
    .filter((part) => PAYMENTS.includes(kindOf(part)))
    .map((part) => ({
      kind: kindOf(part),
      category: analyzeMessage(part.message, 'UTC').category,
      ...analyzeAmount(part.message),
    }))
  return { kinds: parts.map(kindOf), payments }
}

/** In đồng nobody means single ones: "cf 20" are 20,000. */
const isSame = (amounts, wanted) =>
  amounts.length === wanted.length &&
  amounts.every((amount, at) => amount === wanted[at] || amount * 1000 === wanted[at])

function judgePayment(row, { payments }) {
  if (!payments.length) {
    const isFine = row.kinds.some((kind) => !PAYMENTS.includes(kind))
    return { payments: isFine, '- recorded': isFine }
  }
  const amounts = payments.map(({ amount }) => amount)
  const isAmount = [row.amounts, row.otherAmounts].some((wanted) => isSame(amounts, wanted))
  const isDirection = payments.every(({ kind }) => row.kinds.includes(kind))
  const isCurrency =
    !row.currency || payments.every(({ currencies }) => currencies?.includes(row.currency))
  return {
    payments: isAmount && isDirection && isCurrency,
    '- recorded': true,
    '- amounts': isAmount,
    '- direction': isDirection,
    '- currency': isCurrency,
    ...(row.category && {
      categories: payments.every(({ category }) => category === row.category),
    }),
  }
}

function judgeOther(row, { kinds, payments }) {
  const wishes = row.kinds.flatMap((kind) => WISHES[kind] ?? [])
  const isUnderstood = kinds.some((kind) => wishes.some((wish) => wish.test(kind)))
  const isSilent = !payments.length || row.kinds.some((kind) => PAYMENTS.includes(kind))
  const isWish = row.kind in WISHES
  return {
    'nothing recorded': isSilent,
    ...(isWish && {
      wishes: isUnderstood || (isSilent && row.kinds.some((kind) => !(kind in WISHES))),
    }),
  }
}

/** What of a row came out right, by name, and what the app made of its message. */
export function judge(row, language) {
  const found = read(row.text, language)
  const verdicts = PAYMENTS.includes(row.kind) ? judgePayment(row, found) : judgeOther(row, found)
  const said = found.payments.map(({ kind, amount, currencies = [''], category }) =>
    [kind, amount, currencies[0], category].filter(Boolean).join(' '),
  )
  return { verdicts, read: said.join('; ') || found.kinds.join(', ') }
}
