import type { AmountAnalysis } from '@/core/analysis/analyzeAmount'
import { analyzeText } from '@/core/analysis/analyzeText'
import { findDate } from '@/core/analysis/findDate'
import { getMoneyValue } from '@/core/analysis/findNumbers'
import { getDirection } from '@/core/analysis/getDirection'
import { normalizeText } from '@/core/analysis/normalizeText'
import type { NumberInText } from '@/core/analysis/numberInText'
import { TextPieces } from '@/core/analysis/textPieces'
import type { Transaction } from '@/core/types/transaction'
import { isSameAmount, splitIntoNumbersAndWords, splitNoteIntoWords } from './findNamedTransaction'
import type { Intent, MessagePart } from './intents'
import { overrideMessageType } from './overrideMessageType'

const toWords = (text: string) => new Set(text.split(/\s+/))

/** Verbs that ask for a change. */
const EDITING = toWords('change make edit update fix correct switch raise lower sửa đổi')

/** Words that say that a recorded payment is wrong. */
const CORRECTING = new Set([
  ...EDITING,
  ...toWords(
    `not mean meant wrong mistake typo bad correction instead scratch should rather
    nhầm lộn sai lỗi chứ thật thực đúng ý nham`,
  ),
])

/**
 * Words of a polite request, as in "can you change it to 3.40". Without a verb that asks for a change, they can name a
 * payment: "không, cho chị 50k" (no, 50k for my sister).
 */
const REQUESTING = toWords('can could would will you u we need want let bạn cho chị thể được còn')

/** Words that say that a payment replaces the previous one, as in "chocolates 8 sorry". */
const APOLOGY = toWords('sorry sry srry soz oops whoops')

/** Words that can start a correction or a new payment, as in "no, 3.40" and "no, bus 2". */
const OPENING = new Set([
  ...APOLOGY,
  ...toWords('no noo nope nah ups wait actually không ko k hk hông hong hổng khong'),
])

/** Past tenses that can refer to the previous payment, as in "petrol was 42". */
const PAST = toWords('was were')

/** Verbs that state the correct price of a recorded payment, as in "sorry, the bus was 2". */
const STATING = new Set([...PAST, ...toWords('is cost costs là')])

/**
 * Without accents, these words can be a verb or an item: "sua" is "sửa" (edit) or "sữa" (milk). Next to the name of
 * an item, they are verbs, as in "sua ca phe 35k" (change the coffee to 35k).
 */
const AMBIGUOUS = toWords('sua doi lon')

/** Before one of these words, an ambiguous word is a verb: "sua lai" is "sửa lại" (edit again). */
const AFTER_VERB = toWords('lai lại thanh thành sang roi rồi')

/** Words that announce a new payment after an apology, as in "sorry, forgot the bus 2". */
const FORGETTING = toWords('forgot forgotten quên quen')

/**
 * Words before the correct payment, as in "i mean tea 4". If the previous payment was no tea, this is a new payment:
 * users notice a payment too many on its card, but not a missing one.
 */
const RESTATING = toWords('mean meant nhầm lộn nham')

/** Words that turn a restated payment into a question about a recorded one: "ghi nhầm cà phê 35k". */
const RECORDING = toWords('put typed wrote ghi viết gõ bấm nhập viet nhap')

/** Words that do not name an item. */
const FILLERS = toWords(
  `i im it its s m is was were has have been that thats this those these they the a an to be for on in of my only just but and
  ah oh hmm hm uh um ugh argh nvm ok okay yes yeah please pls lol haha think guess
  amount price total cost costs paid pay spent more like say said typed wrote put meaning
  à ạ á ơ ừ ờ ủa ấy ối chết trời rồi là mình em anh tôi tui phải ra mới thôi xin lại thành sang cái món đó
  này kia nha nhé nhá chỉ muốn nói hết có của cơ mà lận đi tới đâu giúp giùm dùm hộ quên chính xác số tiền
  giá ghi viết gõ bấm nhập đánh í ê ui úi xíu
  y roi la minh toi phai ra moi thoi xin lai thanh cai do nay nhe ma co giup ghi viet quen tien gia mon`,
)

/** Words directly before a wrong amount, as in "3.40, not 3.60" and "35k chứ không phải 45k". */
const BEFORE_WRONG_AMOUNT =
  /(?<!\p{L})(?:not|(?:không|khong|ko|k|hk|hông|hong|hổng) (?:phải|phai))\s+$/iu

/** From this probability on, a message that could be a correction is recorded as a new payment. */
const MIN_PAYMENT_PROBABILITY = 0.1

/** An amount that a correction names. */
export type Amount = Pick<AmountAnalysis, 'amount' | 'unitlessAmount' | 'currencies'>

/** A message with a new amount for a recorded payment, such as "no, the coffee was 3.40". */
export interface Correction {
  /** The amounts in the message. "Not 3.60, 3.40" contains the old and the new amount. */
  amounts: readonly (Amount & { isWrong?: boolean })[]
  /** The words that identify the payment, such as "coffee". Empty for "no, 3.40". */
  name: string[]
  /**
   * The message as a new payment. For example, "no, bus 2" is a new payment if the user has not just recorded a bus
   * ride. Undefined if the message can only be a request, such as "set the date to the 14th".
   */
  payment?: MessagePart
  /**
   * Whether the message can also be another payment for the same thing, as in "lunch was 12". It then only corrects a
   * payment that was recorded a moment ago.
   */
  isUnclear?: boolean
}

function toAmount(number: NumberInText): Amount {
  const amount = getMoneyValue(number)
  const { currencies, isScaled } = number
  return { amount, currencies, unitlessAmount: currencies || isScaled ? undefined : amount }
}

/**
 * Whether a message with one amount may refer to the previous payment, as in "sorry 12" and "petrol was 42". The model
 * takes such messages for payments, because it does not know the previous one.
 */
function mayRestate(text: string): boolean {
  const { numbers, words } = splitIntoNumbersAndWords(text)
  const isRestating = (word: string) => APOLOGY.has(word) || PAST.has(word)
  // "No" is not enough, because "tien no 50k" is "tiền nợ 50k" (a debt of 50k).
  const isReference = (word: string) => isRestating(word) || CORRECTING.has(word)
  const hasOnlyAmount = words.every((word) => isReference(word) || FILLERS.has(word))
  return (
    numbers.length === 1 &&
    words.some(hasOnlyAmount ? isReference : isRestating) &&
    !words.some((word) => FORGETTING.has(word)) &&
    !findDate(text, Date.now())
  )
}

/** Whether a number is a word such as "one" in "no, the big one". */
const isPronoun = ({ value, digits, currencies, isScaled }: NumberInText) =>
  value === 1 && !digits && !currencies && !isScaled

/**
 * Returns the correction if a message changes the amount of a transaction. Returns undefined for all other messages.
 */
export function findCorrection(parts: readonly MessagePart[]): Correction | undefined {
  const [part, ...others] = parts
  const [intent] = part?.actions ?? []
  if (!part || !intent || others.length) return undefined
  const isReadAsPayment = /^ADD_(EXPENSE|INCOME)$/.test(intent.type) && mayRestate(part.message)
  if (!isReadAsPayment && overrideMessageType(intent.type) !== 'UPDATE') return undefined
  const { kinds, prices } = analyzeText(part.message)
  const [price] = prices
  const { numbers, words } = splitIntoNumbersAndWords(part.message)
  if (!price || numbers.every(isPronoun)) return undefined
  const hasWord = (list: ReadonlySet<string>) => words.some((word) => list.has(word))
  const isExplicit =
    (hasWord(CORRECTING) || hasWord(AMBIGUOUS) || (hasWord(OPENING) && hasWord(STATING))) &&
    !hasWord(FORGETTING)
  const isRequest = hasWord(EDITING)
  const nameWords = words.filter(
    (word) =>
      !CORRECTING.has(word) &&
      !OPENING.has(word) &&
      !FILLERS.has(word) &&
      !(isRequest && REQUESTING.has(word)),
  )
  const certainNameWords = nameWords.filter((word) => !AMBIGUOUS.has(word))
  const isVerb = certainNameWords.length > 0 || hasWord(AFTER_VERB)
  const name = isVerb ? certainNameWords : nameWords
  // The model takes "no, bus 2" for a correction, because it does not know the previous payment.
  const isShortAnswer = OPENING.has(words[0] ?? '') && numbers.length === 1 && name.length < 3
  const isRestated =
    hasWord(RESTATING) &&
    ![EDITING, STATING, RECORDING].some(hasWord) &&
    numbers.length === 1 &&
    name.length < 4 &&
    !findDate(part.message, Date.now())
  const isLikelyPayment =
    isShortAnswer || kinds.ADD_EXPENSE + kinds.ADD_INCOME > MIN_PAYMENT_PROBABILITY
  const isPayment =
    isReadAsPayment || (name.length > 0 && (isExplicit ? isRestated : isLikelyPayment))
  const pieces = new TextPieces(part.message)
  const isWrong = ({ at }: NumberInText) =>
    BEFORE_WRONG_AMOUNT.test(part.message.slice(0, pieces.at(at).start))
  const type: Intent['type'] = `ADD_${getDirection(price.incomeScore)}`
  return {
    amounts: numbers.map((number) => ({ ...toAmount(number), isWrong: isWrong(number) })),
    name,
    payment: isPayment ? { ...part, actions: [{ ...intent, type }] } : undefined,
    isUnclear: isReadAsPayment && name.length > 0 && !hasWord(APOLOGY),
  }
}

/**
 * Returns the new amount of a transaction if the correction refers to it. Returns undefined if the correction names
 * another item, or an old amount that the transaction does not have.
 */
export function findNewAmount(
  { name, amounts }: Correction,
  { amount: oldAmount, description }: Pick<Transaction, 'amount' | 'description'>,
): Amount | undefined {
  const note = splitNoteIntoWords(description)
  if (!name.every((word) => note.includes(normalizeText(word)))) return undefined
  const sameAmount = amounts.find(({ amount }) => isSameAmount(amount, oldAmount))
  const [newAmount, ...others] = amounts.filter(({ amount }) => !isSameAmount(amount, oldAmount))
  if (others.length) return undefined
  // "3.40, not 3.60" changes nothing if the amount is already 3.40.
  return newAmount?.isWrong && sameAmount ? sameAmount : (newAmount ?? sameAmount)
}
