/** "I spent 23 on takeaway", "today I spent like 12 on gas", "add 12 for lunch", "mình chi 50k cho ăn trưa" */
const DEED =
  /(?:^\s*|\b(?:i|we|mình|tôi)(?:['’]ve)? )(?:(?:have|just|please|đã|vừa) )*(?:spent|paid|add|record|log|chi|tiêu) (?:(?:like|about|around|khoảng|tầm) )?$/i
const WHAT_FOR = /^ (?:on|for|cho|vào) /i

/** What else was told before it: "I just got back from the store and" */
const STORY = /^.*\s(?:and|so|then|và|rồi)\s*$/i

/** "Add 12 lunch", "ghi 50k ăn trưa" */
const RECORD = /^\s*(?:add|record|log|ghi|nhập|thêm) $/i

/** "Dinner was 18", "I paid the bill, it was 92", "parking cost me 3", "tiền điện là 600k" */
const IS_WORTH = /,? (?:(?:it|that|which) )?(?:is|was|were|cost(?: me| us)?|came to|là) $/i

/** "Can you add lunch 12?", "ghi giúp mình tiền điện 600k" */
const REQUEST =
  /^\s*(?:(?:(?:can|could) you |please )*add|(?:ghi|nhập|thêm)(?: lại)? (?:(?:giúp|hộ|dùm|giùm)(?: (?:mình|tôi|em))?|cho (?:mình|tôi))) /i
const COURTESY = /^,? (?:please|pls|thanks|nhé|nhe|nha|ạ)(?=[.!?]?$)/i

/** How people begin to speak: "um I just paid", "and uh 20 on gas", "à ờ mình vừa trả" */
const HESITATION =
  /^\s*(?:(?:and |hey )?(?:okay|ok so|u+h*m+|u+h+|à ờ|ờ+m*|ừ+m*)[\s,.…]+(?:so )?)+/i

/** What only counted or marked the amount: "beers 3 x 6", "vé 2x90k", "lunch ~12", "+500 salary" */
const SIGN_BEFORE = /(?:^|(?<=\d)| )[x×*~≈+@]\s*$/i

/** Takes out of what stands around an amount the words that only say that it was paid, or is to be recorded. */
function dropDeed(before: string, behind: string): [before: string, behind: string] {
  if (DEED.test(before) && WHAT_FOR.test(behind)) {
    return [before.replace(DEED, '').replace(STORY, ''), behind.replace(WHAT_FOR, '')]
  }
  if (RECORD.test(before) && behind.trim()) return ['', behind]
  return [before.replace(REQUEST, '').replace(IS_WORTH, ' '), behind]
}

/** The note of a payment: what is said before its amount and behind it. */
export function toNote(saidBefore: string, saidBehind: string): string {
  const [before, behind] = dropDeed(
    saidBefore.replace(HESITATION, '').replace(SIGN_BEFORE, ' '),
    saidBehind.replace(COURTESY, ''),
  )
  // "Ăn trưa 50k!" keeps its mark, and "spotify 65k/tháng" its period, where the word before ends.
  const isEnding = /^[.,:!?/]/.test(behind)
  return ((isEnding ? before.trimEnd() : before) + behind)
    .replace(/\(\s*\)/, '')
    .replace(/\s+/g, ' ')
    .replace(/[\s,?]+$/, '')
    .trimStart()
}
