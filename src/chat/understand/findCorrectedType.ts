import type { PaymentType } from '@/chat/act/paymentType'
import { normalizeText } from '@/core/reading/normalizeText'

// All of this is compared without marks, which many people leave out.
const NAMES: Record<PaymentType, RegExp> = {
  INCOME: /\b(incomes?|earnings?|thu nhap|(khoan|tien) thu)\b/g,
  EXPENSE: /\b(expenses?|spending|chi tieu|chi phi|(khoan|tien) chi)\b/g,
}

const anyOf = (...phrases: string[]) => `(?:${phrases.join('|')})`

const NO = `${anyOf(
  "no|nope|oops|sorry|wait|wrong|that(?: i|[’']?)s wrong|actually|oh|but|hey",
  'khong|ko|khong dung|a|ua|o|nham roi|nham|sai roi|sai|xin loi|that ra|thuc ra',
)}[ ,.!]+`

const IT = anyOf('it|this|that', '(?:this|that|the) (?:last )?(?:one|payment|transaction|money)')
const NO_NAY = anyOf('day|do|no', '(?:cai|khoan|mon|tien|giao dich)(?: (?:nay|do|kia|vua roi))?')

const IS = anyOf(
  `${IT} ?(?:['’]?s|is|was|should be|should have been)(?: actually| really| just)?`,
  'is|this|should be|i meant?',
  `(?:make|change|mark|record|count|set|switch|turn) (?:${IT}(?: back)?(?: to| as| into)?|(?:back )?(?:to|as|into))`,
  `(?:${NO_NAY} )?(?:moi |phai |chinh )?la`,
  `(?:doi|sua|chuyen|ghi|tinh)(?: lai)?(?: ${NO_NAY})?(?: lai)? (?:thanh|sang|la)`,
)
const IS_NOT = anyOf(
  `(?:${IT} ?(?:['’]?s|is|was) )?not`,
  `${IT} ?(?:['’]?s|is|was) no`,
  `(?:${IT} )?(?:isn['’]?t|wasn['’]?t)`,
  `(?:${NO_NAY} )?(?:khong|ko|k|dau) phai(?: la)?`,
)
const ONE = '(?: an| a| my| mot| 1)? '
const END =
  '(?: (?:please|pls|instead|again|after all|sorry|though|nhe|nha|ma|chu|day|do|dau|co|moi dung|giup minh|di))*[ .!]*$'

const SAYS = new RegExp(
  `^(?:(?:${NO})*${IS}${ONE}|(?:${NO})+)<(\\w+)>(?:,? (?:not|chu khong phai)(?: an| a| la)? <\\w+>)?${END}`,
)
/** "Không phải là thu nhập mà là chi tiêu" says the same twice. */
const DENIES = new RegExp(
  `^(?:${NO})*${IS_NOT}${ONE}<(\\w+)>(?:[,.]?(?: but| ma)?(?: ${IS})?${ONE}<\\w+>)?${END}`,
)

/** "Cái này là thu nhập à", but not "cái này là thu nhập ạ" */
const ASKS = /\?|\s(à|a|hả|ha|không|khong|ko|k)\s*$/i
const POLITE = /\sạ(?=[\s.!]*$)/i

/**
 * What a payment is by a plain correction: "no, it's an income", "không phải chi tiêu đâu". Whatever else
 * is said makes it another sentence, and a question corrects nothing: "is this an income?"
 */
export function findCorrectedType(said: string): PaymentType | undefined {
  const text = said.normalize('NFC')
  if (ASKS.test(text)) return undefined
  const named = normalizeText(text.replace(POLITE, ''))
    .replace(NAMES.INCOME, '<INCOME>')
    .replace(NAMES.EXPENSE, '<EXPENSE>')
  // "Không phải là" denies, where "không, phải là" insists.
  const denied = DENIES.exec(named)?.[1]
  if (denied) return denied === 'INCOME' ? 'EXPENSE' : 'INCOME'
  return SAYS.exec(named)?.[1] as PaymentType | undefined
}
