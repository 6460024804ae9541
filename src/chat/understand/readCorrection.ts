import { type AmountAnalysis, analyzeAmount } from '@/core/reading/analyzeAmount'
import { normalizeText } from '@/core/reading/normalizeText'
import { readMessage } from '@/core/reading/readMessage'
import { toDirection } from '@/core/reading/toDirection'
import type { Transaction } from '@/core/types/transaction'
import { isSameAmount, splitNote, splitText } from './findNamedTransaction'
import type { Intent, MessageEntry } from './intents'
import { overrideMessageType } from './overrideMessageType'

const toWords = (text: string) => new Set(text.split(/\s+/))

/** Words that say that something recorded is wrong. */
const CORRECTING = toWords(
  `no nope nah not sorry oops whoops wait actually mean meant wrong mistake typo correction instead
  should rather change make edit update fix correct
  không ko hông nhầm lộn sai lỗi chứ thật thực đúng ý sửa đổi khong nham`,
)

/** Without accents, these words can also name an item: "sua" is "sửa" (edit) or "sữa" (milk). */
const AMBIGUOUS = toWords('sua doi lon')

/** Words that do not name an item. */
const FILLERS = toWords(
  `i it its s is was were has have been that this the a an to be for on of my only just but and ah oh
  hmm hm uh um ok okay yes please
  à ạ á ơ ừ ờ ủa rồi là mình em tôi tui phải ra mới thôi xin lại thành cái món đó này kia nha nhé chỉ
  muốn nói hết có của
  roi la minh toi phai ra moi thoi xin lai thanh cai do nay nhe`,
)

/** A message with a new amount for something that was recorded: "no, the coffee was 3.40". */
export interface Correction extends AmountAnalysis {
  /** The other amounts of the message: "3.40, not 3.60". */
  otherAmounts: number[]
  /** The words that name a payment. "No, 3.40" has none. */
  name: string[]
  /**
   * The message as a payment. Undefined if it says that something recorded is wrong. "Cà phê 35k thôi" (only 35k for
   * coffee) corrects a coffee, but after another payment it is a new one.
   */
  payment?: MessageEntry
}

/** Returns the correction if a message changes the amount of a transaction. Undefined for any other message. */
export function readCorrection(parts: readonly MessageEntry[]): Correction | undefined {
  const [part, ...others] = parts
  const [intent] = part?.actions ?? []
  if (!part || !intent || others.length || overrideMessageType(intent.type) !== 'UPDATE') {
    return undefined
  }
  const analysis = analyzeAmount(part.message)
  if (!analysis) return undefined
  const { amounts, words } = splitText(part.message)
  const [price] = readMessage(part.message).prices
  const isExplicit = words.some((word) => CORRECTING.has(word) || AMBIGUOUS.has(word))
  const name = words.filter((word) => !CORRECTING.has(word) && !FILLERS.has(word))
  const type: Intent['type'] = `ADD_${toDirection(price?.income ?? 0)}`
  return {
    ...analysis,
    otherAmounts: amounts.filter((amount) => amount !== price?.price),
    name,
    payment: isExplicit || !name.length ? undefined : { ...part, actions: [{ ...intent, type }] },
  }
}

/** Whether a correction is about a transaction: it names no other item, and its other amounts are the old one. */
export function isCorrectionOf(
  { name, otherAmounts }: Correction,
  { amount, description }: Pick<Transaction, 'amount' | 'description'>,
): boolean {
  const note = splitNote(description)
  return (
    name.every((word) => note.includes(normalizeText(word))) &&
    otherAmounts.every((other) => isSameAmount(other, amount))
  )
}
