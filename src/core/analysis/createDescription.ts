/**
 * Matches the words before the amount in sentences such as "I spent 23 on takeaway" and "mình chi 50k cho ăn trưa".
 */
const PAYMENT_VERB =
  /(?:^\s*|\b(?:i|we|mình|tôi)(?:['’]ve)? )(?:(?:have|just|please|đã|vừa) )*(?:spent|paid|add|record|log|chi|tiêu) (?:(?:like|about|around|khoảng|tầm) )?$/i
/** Matches the preposition after the amount in sentences such as "I spent 23 on takeaway". */
const PREPOSITION = /^ (?:on|for|cho|vào) /i

/** Matches a clause before the payment, such as "I just got back from the store and". */
const PREVIOUS_CLAUSE = /^.*\s(?:and|so|then|và|rồi)\s*$/i

/** Matches the verb in commands such as "add 12 lunch" and "ghi 50k ăn trưa" (record 50k for lunch). */
const RECORDING_VERB = /^\s*(?:add|record|log|ghi|nhập|thêm) $/i

/** Matches the verb before a price, as in "dinner was 18" and "I paid the bill, it was 92". */
const PRICE_VERB = /,? (?:(?:it|that|which) )?(?:is|was|were|cost(?: me| us)?|came to|là) $/i

/**
 * Matches the first words of requests such as "can you add lunch 12?" and "ghi giúp mình tiền điện 600k" (record
 * electricity 600k for me).
 */
const REQUEST =
  /^\s*(?:(?:(?:can|could) you |please )*add|(?:ghi|nhập|thêm)(?: lại)? (?:(?:giúp|hộ|dùm|giùm)(?: (?:mình|tôi|em))?|cho (?:mình|tôi))) /i
/** Matches "please" and "thanks" after the amount. */
const COURTESY = /^,? (?:please|pls|thanks|nhé|nhe|nha|ạ)(?=[.!?]?$)/i

/** Matches filler words at the start of spoken messages, as in "um I just paid" and "à ờ mình vừa trả". */
const HESITATION =
  /^\s*(?:(?:and |hey )?(?:okay|ok so|u+h*m+|u+h+|à ờ|ờ+m*|ừ+m*)[\s,.…]+(?:so )?)+/i

/** Matches the first word of an answer: "no, bus 2", "sorry, also tea 2", "không, phở 35k". */
const ANSWER =
  /^\s*(?:no|nope|nah|sorry|oops|oh|wait|actually|không|xin lỗi|à|ý)\s*,\s*(?:(?:and|also|còn)\s+)?(?=\p{L})/iu

/** Matches the words before the correct payment: "i mean tea 4", "à nhầm, cà phê 35k". */
const RESTATEMENT =
  /^\s*(?:(?:oh|oops|sorry|no|à|ủa)[ ,]+)?(?:i mean|i meant|nhầm|lộn)[ ,]+(?=\p{L})/iu

/** Matches a sign before the amount, as in "beers 3 x 6", "lunch ~12" and "+500 salary". */
const SIGN_BEFORE = /(?:^|(?<=\d)| )[x×*~≈+@]\s*$/i

/** Removes verbs such as "spent" and "add" from the text before and after an amount. */
function removeVerbs(before: string, after: string): [before: string, after: string] {
  if (PAYMENT_VERB.test(before) && PREPOSITION.test(after)) {
    return [
      before.replace(PAYMENT_VERB, '').replace(PREVIOUS_CLAUSE, ''),
      after.replace(PREPOSITION, ''),
    ]
  }
  if (RECORDING_VERB.test(before) && after.trim()) return ['', after]
  return [before.replace(REQUEST, '').replace(PRICE_VERB, ' '), after]
}

/** Creates the description of a payment from the text before and after its amount. */
export function createDescription(textBefore: string, textAfter: string): string {
  const [before, after] = removeVerbs(
    textBefore
      .replace(HESITATION, '')
      .replace(ANSWER, '')
      .replace(RESTATEMENT, '')
      .replace(SIGN_BEFORE, ' '),
    textAfter.replace(COURTESY, ''),
  )
  // Removes the space before a punctuation mark: "ăn trưa 50k!" becomes "ăn trưa!".
  const startsWithMark = /^[.,:!?/]/.test(after)
  return ((startsWithMark ? before.trimEnd() : before) + after)
    .replace(/\(\s*\)/, '')
    .replace(/\s+/g, ' ')
    .replace(/[\s,?]+$/, '')
    .trimStart()
}
