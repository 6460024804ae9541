import { normalizeText } from '@/core/reading/normalizeText'
import { readMessage } from '@/core/reading/readMessage'

/** Who wants to hear yes or no asks about the payment just named: "lunch 12, did I put that in?" */
const YES_OR_NO =
  /^\W*(?:did|was|were|is|are|has|have|do|does)\b|\b(?:chua|khong|ko|k|hong|ha|nhi)\W*$/

/** So clearly somebody must ask for a list or a report behind what was paid. */
const CLEAR = 0.8

const asksForRecords = (text: string) => {
  const { isPaid, kinds } = readMessage(text)
  const asksForList = kinds.LIST > CLEAR && !YES_OR_NO.test(normalizeText(text))
  return !isPaid && (asksForList || kinds.REPORT_TRANSACTIONS > CLEAR)
}

/** "Lunch 12, how much did I spend today?" first tells of a payment, which the question would swallow. */
export function cutQuestion(line: string): string[] {
  const at = Math.max(...[', ', '. ', '! '].map((mark) => line.lastIndexOf(mark)))
  if (at <= 0 || readMessage(line).isPaid) return [line]
  const [told, asked] = [line.slice(0, at), line.slice(at + 1)]
  return readMessage(told).isPaid && asksForRecords(asked) ? [told, asked] : [line]
}
