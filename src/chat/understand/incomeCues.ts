import { normalizeText } from './normalizeText.ts'

// Whether a message tells of money that came in. Device and server ask the same, and get the text with
// every amount as "$" and digits.

/** Finds any of the phrases, which a comma separates. A blank stands for any white space. */
const phrases = (list: string, flags?: string) =>
  new RegExp(`\\b(?:${list.trim().replace(/,\s*/g, '|').replace(/\s+/g, '\\s+')})(?!\\w)`, flags)

/** Phrases in which a word of the lists below means something else. */
const OTHER_MEANINGS = phrases(
  `
  luong kho, di cho, (com|binh|ve|xe|ban) thuong, thuong (thuc|hieu|mai),
  (so|chat|trong|khoi|dung|nang|luu) luong, (ca|mua|trung) thu, thu dong, thu [2-7],
  income tax, tax return
`,
  'g',
)

/** Somebody else hands money over: whatever they do it for, it comes in. */
const HANDED_OVER = phrases(`
  (gave|sent|paid|lent|transferred|returned) (it |money )?(to )?(me|us), (got|get|getting|been|was) paid,
  duoc (cho|tang|tra|thuong|gui|chuyen|hoan|bieu|mung),
  (me|ma|bo|ba|ong|noi|ngoai|bac|co|chu|di|cau|sep|khach|ban|vo|chong|cty|cong ty|nguoi ta)
  (da |vua |moi )?(cho|gui|chuyen|dua|tang|bieu|tra|tra no|tra lai|tra tien) (toi |minh |tui |to )?(tien )?(?=\\$)
`)

/** Money that is earned. It does so even when the message goes on with what it was spent on. */
const EARNINGS = phrases(`
  salar\\w*, wages?, payday, paychecks?, rewards?, income\\w*, sell\\w*, sold, bonus\\w*, refund\\w*, reimburse\\w*,
  cash ?back, commissions?, dividends?, interest, pension, scholarship, prize, won, \\w*save\\w*,
  luong, thuong, thu nhap, doanh thu, hoan (tien|thue), co tuc, tien lai, lai ngan hang, de danh, li xi,
  (nhan|tien) hoa hong, hoc bong, tro cap, phu cap, trung so
`)

/** Money that is received, or a thing that was bought: "got 500k", "got lunch 12". */
const RECEIVING = phrases(`
  received?, (get|got) (back )?(?=\\$|from|money|cash), duoc, nhan, thu, luom, lum, nhat,
  \\w+ cho (tien )?(?=\\$)
`)

const SPENDING = phrases(`
  buy\\w*, bought, pay\\w*, paid, spen[dt]\\w*, tax(es)?(?! refund), eat, loan, mortgage,
  mua, tra (luong|tien|lai|no|gop), (?<!hoan )thue, chi (luong|thuong|tien)
`)

/**
 * Marks tell words apart: "thường" is not "thưởng". A word with marks therefore counts only when it is
 * one of these, and is compared without them; a word without marks may have been typed so.
 */
const MARKED = new Map(
  `lương thưởng nhận tiền hoa hồng nhập hoàn cổ tức ngân hàng để dành được lượm nhặt khô đi chợ cá mùa đông trợ
  cấp học bổng thuế trả nợ lại mẹ má bố bà ông nội ngoại bác cô chú dì cậu sếp khách bạn vợ chồng công gửi
  chuyển đưa tặng biếu mừng tuổi tôi mình tớ đã vừa mới doanh hụi cọc về từ thêm trúng số người việc viên
  phòng hàng đơn đồ bằng lì xì`
    .split(/\s+/)
    .map((word) => [word, normalizeText(word)] as const),
)

/** Without their marks these are everyday words, so they count only with them, as the English cue. */
const MARKED_ONLY = new Map([
  ['bán', 'sell'],
  ['lãi', 'interest'],
  ['đóng', 'pay'],
  ['nộp', 'pay'],
  ['ăn', 'eat'],
])

/** "Lương 15tr", "got 500k from mom", "mẹ cho 500k" */
export function readsAsIncome(text: string): boolean {
  const said = text
    .toLowerCase()
    .normalize('NFC')
    .replace(/\p{L}+/gu, (word) =>
      /^[a-z]+$/.test(word) ? word : (MARKED_ONLY.get(word) ?? MARKED.get(word) ?? '_'),
    )
    .replace(OTHER_MEANINGS, '_')
  if (HANDED_OVER.test(said)) return true
  const earned = said.search(EARNINGS)
  const spent = said.search(SPENDING)
  if (earned >= 0 && (spent < 0 || earned < spent)) return true
  return spent < 0 && RECEIVING.test(said)
}
