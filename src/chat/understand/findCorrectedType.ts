import type { PaymentType } from '@/chat/act/choosePaymentType'
import { normalizeText } from '@/core/analysis/normalizeText'

// These patterns match texts without accents, because many users omit them.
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

const STATEMENT = new RegExp(
  `^(?:(?:${NO})*${IS}${ONE}|(?:${NO})+)<(\\w+)>(?:,? (?:not|chu khong phai)(?: an| a| la)? <\\w+>)?${END}`,
)
/**
 * Matches sentences such as "it's not an income". The correct type may follow, as in "không phải là thu nhập mà là
 * chi tiêu" (not income but an expense).
 */
const DENIAL = new RegExp(
  `^(?:${NO})*${IS_NOT}${ONE}<(\\w+)>(?:[,.]?(?: but| ma)?(?: ${IS})?${ONE}<\\w+>)?${END}`,
)

/**
 * Matches questions, such as "cái này là thu nhập à" (is this income?). The polite word "ạ" at the end does not make
 * a sentence a question.
 */
const QUESTION = /\?|\s(à|a|hả|ha|không|khong|ko|k)\s*$/i
const POLITE = /\sạ(?=[\s.!]*$)/i

/**
 * Returns the correct type of a payment if a message says that the recorded type is wrong. For example, "no, it's an
 * income" returns INCOME. Returns undefined for questions and all other sentences.
 */
export function findCorrectedType(message: string): PaymentType | undefined {
  const text = message.normalize('NFC')
  if (QUESTION.test(text)) return undefined
  const markedText = normalizeText(text.replace(POLITE, ''))
    .replace(NAMES.INCOME, '<INCOME>')
    .replace(NAMES.EXPENSE, '<EXPENSE>')
  // "Không phải là" means "it is not", but "không, phải là" means "no, it is".
  const deniedType = DENIAL.exec(markedText)?.[1]
  if (deniedType) return deniedType === 'INCOME' ? 'EXPENSE' : 'INCOME'
  return STATEMENT.exec(markedText)?.[1] as PaymentType | undefined
}
