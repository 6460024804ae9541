import { normalizeText } from './normalizeText.ts'

// Whether a message tells of money that came in. Device and server ask the same, and get the text with
// every amount as "$" and digits.
//
// A comma separates the phrases. Marks tell words apart, "thường" is not "thưởng", but many people leave
// them out. So "lương" stands for "luong" too, and "luong" for itself alone. With a "!" behind it, a word
// counts only with its marks, because without them it is an everyday one: "ban" may also be a friend.

/** What looks like a cue and is none. */
const OTHER_MEANINGS = `
  income tax, credit card interest, interest payments?, (nanny|maid|staff|driver) salary,
  received? (a |the |my )?(package|parcel|order|delivery),
  won nothing, (refunded|reimbursed) (?!me|us|by|from|\\$)\\w+,

  lương khô, lương (\\S+ viên|giúp việc|tài xế|thợ|bảo mẫu|gia sư|osin),
  (so|chat|trong|khoi|dung|nang|luu) luong,
  thưởng (cho|con|\\S+ viên), (com|binh|ve|xe) thuong, thuong (thuc|hieu|mai),
  (cá|mùa|trung) thu, thu (đông|gom), (chị|cô|em|bé|dì) thu(?! nhập),
  thu ([2-7]|hai|ba|tu|nam|sau|bay),
  (lì xì|mừng tuổi) (cho|cháu|con|em|bé|ông|bà|ba|bố|mẹ|các|mấy),
  nhận (hàng|phòng|đơn|đồ|xe|việc|bưu kiện), được giảm, di cho
`

/** Behind "anh" and "chị" stands a name: "anh Nam trả nợ 500k", but "anh vừa trả nợ" and "chi phi gui". */
const GIVERS =
  '(anh|chị) (?!(đã|vừa|mới|phải|đi|phí|tiêu|tiền) )\\S+|mẹ|má|bố|ba|bà|ông|nội|ngoại|bác|cô|chú|dì|cậu|vợ|chồng|bạn|sếp|khách|cty|công ty|người ta'

/** Somebody else hands money over: whatever they do it for, it comes in. */
const HANDED_OVER = `
  (gave|give|sent|send|paid|lent|transf\\w+|returned|refunded|wired|tipped) (it |money )?(to )?(me|us),
  (clients?|customers?|boss|company|tenants?|insurance|shift|invoice|gig|job) ([^$]+ )?(paid|sent|gave),
  (got|get|getting|been|was) paid, ^paid (today|weekly|monthly|finally), (came|come) (in|through),
  (payment|rent|transfer|loan) from, (?<!\\b(i|ive|we|just|and|have) )(?<=\\w )(paid|gave) (it )?back,
  (mom|mum|dad|parents|grandma|grandpa) (sent|gave) (?=\\$),

  được (cho|tặng|trả|thưởng|gửi|chuyển|hoàn|biếu|mừng), (${GIVERS}) cho tiền,
  (khách|cty|công ty|sếp|shopee|bảo hiểm|ngân hàng) ([^$]+ )?(trả|ck|chuyển|hoàn|thưởng|gửi|bo|tip),
  (${GIVERS}) (\\S+ )?(trả (nợ|lại)|gửi (tiền|cho|về|lên|xuống)|biếu|lì xì),
  (${GIVERS}) (đã |vừa |mới )?(cho|gửi|chuyển|ck|đưa|tặng|biếu|trả) ((nợ|lại|lương|tôi|mình|tui|tớ|tiền|khoản) )*(?=\\$)
`

/** Money that is earned or given, also when the message goes on with what it is spent on. */
const EARNINGS = `
  salar\\w*, wages?, payday, paychecks?, bonus\\w*, commissions?, freelanc\\w*, earn\\w*, reward\\w*, prize, won,
  allowance, takings,
  income\\w*, profits?, sell\\w*, sold, refund\\w*, reimburs\\w*, cashback, cash back,
  dividends?, interest, pension, scholarship, \\w*save\\w*,

  lương, thưởng, (nhận|tiền) hoa hồng, thu nhập, doanh thu, phụ cấp, tăng ca, (làm|dạy) thêm,
  bán!, ^ban (?!(be|tra|cho|gui|muon|vay|an|uong|than|gai|trai|hoc|toi|ngay|dem|quan)\\b)\\w+, thanh lý, lời!,
  (sửa|cắt|may|làm|nấu|chở|vẽ|viết|dạy) ([^$]+ )?cho khách,
  cổ tức, lãi!, tien lai, lai ngan hang, cho thuê, hoàn (tiền|thuế|lại), để dành,
  lì xì, mừng tuổi, học bổng, trợ cấp, trúng số, thắng (bài|độ|cuộc), hốt hụi,
  \\w+ cho (tiền )?(?=\\$)
`

/** A weaker hint: who got lunch has paid for it. */
const RECEIVING = `
  received?, (get|got|found|made) (?=\\$), (get|got) (from|money|cash|back|\\w+ back), borrowed,
  (money|gift|present) from,

  được, đc, nhận, thu, lượm, lụm, nhặt, (vay|mượn!) (tiền|ngân hàng|mẹ|bố|ba|bạn|anh|chị|em)
`

const SPENDING = `
  buy\\w*, bought, pay(ing|s|ments?)?, paid, spen[dt]\\w*, tax(es)?(?! refund), loan, mortgage,

  mua, đóng!, nộp!, thuê, thuế, nhập hàng, trả (lương|tiền|lãi!|lại|nợ|góp), chi (lương|thưởng|tiền)
`

/** The words of the lists that have marks, without them. */
const MARKED = new Map(
  [OTHER_MEANINGS, HANDED_OVER, EARNINGS, RECEIVING, SPENDING]
    .flatMap((list) => list.match(/\p{L}+!?/gu) ?? [])
    .map((word) => [word.replace('!', ''), normalizeText(word)] as const)
    .filter(([word, plain]) => word !== plain),
)

/** A word with marks that is in none of the lists is another word, whatever it looks like without them. */
const withoutMarks = (text: string) =>
  text.replace(/\p{L}+/gu, (word) => (/^\w+$/.test(word) ? word : (MARKED.get(word) ?? '_')))

function phrases(list: string, flags?: string) {
  const either = withoutMarks(list.trim())
    .replace(/!+/g, '!')
    .replace(/,\s*/g, '|')
    .replace(/\s+/g, '\\s+')
  return new RegExp(`\\b(?:${either})(?!\\w)`, flags)
}

const otherMeaning = phrases(OTHER_MEANINGS, 'g')
const handedOver = phrases(HANDED_OVER)
const earning = phrases(EARNINGS)
const receiving = phrases(RECEIVING)
const spending = phrases(SPENDING)

/** Which way money went, if the words tell it: "lương 15tr", "mẹ cho 500k", "mua áo 200k", but not "mẹ 200k". */
export function readDirection(text: string): 'INCOME' | 'EXPENSE' | undefined {
  const said = withoutMarks(text.toLowerCase().normalize('NFC')).replace(otherMeaning, '_')
  if (handedOver.test(said)) return 'INCOME'
  const earned = said.search(earning)
  const spent = said.search(spending)
  if (earned >= 0 && (spent < 0 || earned < spent)) return 'INCOME'
  if (spent >= 0) return 'EXPENSE'
  return receiving.test(said) ? 'INCOME' : undefined
}

export const readsAsIncome = (text: string) => readDirection(text) === 'INCOME'
