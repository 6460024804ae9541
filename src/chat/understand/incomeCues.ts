import { normalizeText } from './normalizeText.ts'

// Whether a message tells of money that came in. Device and server ask the same, and get the text with
// every amount as "$" and digits.

/** Finds any of the phrases, which a comma separates. */
function phrases(list: string, flags?: string) {
  const either = list.trim().replace(/,\s*/g, '|').replace(/\s+/g, '\\s+')
  return new RegExp(`\\b(?:${either})(?!\\w)`, flags)
}

/**
 * Marks tell words apart: "thường" is not "thưởng". So a word with marks counts only when it is one of
 * these, and is compared without them. A word that has none may have been typed so.
 */
const MARKED = new Map(
  `lương thưởng nhận tiền hồng nhập hoàn cổ tức ngân hàng để dành được lượm nhặt trợ cấp phụ học bổng trúng số
  tăng làm dạy thêm hốt lĩnh thắng độ cuộc hụi lý lì xì mừng tuổi thuê trả nợ lại gửi chuyển đưa tặng biếu đã vừa mới
  từ đc tôi mình tớ mẹ má bố bà ông nội ngoại bác cô chú dì cậu sếp khách bạn vợ chồng công người
  đất điện thoại vàng khô cá mùa đông việc viên giúp tài xế thợ mẫu phòng đơn đồ bưu kiện cháu bé các mấy lượng thuế`
    .split(/\s+/)
    .map((word) => [word, normalizeText(word)] as const),
)

/** Without their marks these are everyday words: they count only with them, and stand for the English cue. */
const MARKED_ONLY = new Map([
  ['bán', 'sell'],
  ['lãi', 'interest'],
  ['lời', 'profit'],
  ['mượn', 'borrow'],
  ['đóng', 'pay'],
  ['nộp', 'pay'],
  ['ăn', 'eat'],
])

/** What looks like a cue and is none: dry rations, a mackerel, autumn, what others earn, what is sent. */
const OTHER_MEANINGS = phrases(
  `luong kho, (so|chat|trong|khoi|dung|nang|luu) luong,
  luong (nhan vien|giup viec|tai xe|tho|bao mau|gia su|osin), (nanny|maid|staff|driver) salary,
  (com|binh|ve|xe) thuong, thuong (thuc|hieu|mai),
  di cho, (ca|mua|trung) thu, thu dong, thu [2-7],
  nhan (hang|phong|don|do|xe|viec|buu kien),
  (li xi|mung tuoi) (cho|chau|con|em|be|ong|ba|bo|me|cac|may|nhan vien),
  income tax, received? (a |the |my )?(package|parcel|order|delivery)`,
  'g',
)

const GIVERS = `me|ma|bo|ba|ong|noi|ngoai|bac|co|chu|di|cau|vo|chong|ban|sep|khach|cty|cong ty|nguoi ta`

/** Somebody else hands money over: whatever they do it for, it comes in. */
const HANDED_OVER = phrases(`
  (gave|sent|paid|lent|transferred|returned) (it |money )?(to )?(me|us), (got|get|getting|been|was) paid,
  (clients?|customers?|boss|company) (paid|sent|gave),
  duoc (cho|tang|tra|thuong|gui|chuyen|hoan|bieu|mung),
  (${GIVERS}) (da |vua |moi )?(cho|gui|chuyen|dua|tang|bieu|tra) ((no|lai|luong|toi|minh|tui|to|tien) )*(?=\\$)
`)

/** Money that is earned, also when the message goes on with what it is spent on. */
const EARNINGS = phrases(`
  salar\\w*, wages?, payday, paychecks?, bonus\\w*, commissions?, freelanc\\w*, rewards?, prize, won,
  income\\w*, profits?, sell\\w*, sold, refund\\w*, reimburs\\w*, cashback, cash back,
  dividends?, interest, pension, scholarship, \\w*save\\w*,
  luong, thuong, (nhan|tien) hoa hong, thu nhap, doanh thu, phu cap, tang ca, (lam|day) them,
  ban (xe|nha|dat|hang|do cu|dien thoai|laptop|iphone|vang|ve chai),
  co tuc, tien lai, lai ngan hang, cho thue, hoan (tien|thue), de danh,
  li xi, mung tuoi, hoc bong, tro cap, trung so, thang (bai|do|cuoc), hot hui, thanh ly
`)

/** A weaker hint: who got lunch has paid for it. */
const RECEIVING = phrases(`
  received?, (get|got|found) (back )?(?=\\$|from|money|cash), money from, borrowed,
  (gift|present) from, duoc, dc, nhan, thu, luom, lum, nhat, (vay|borrow) (tien|ngan hang|me|bo|ba|ban|anh|chi|em),
  \\w+ cho (tien )?(?=\\$)
`)

const SPENDING = phrases(`
  buy\\w*, bought, pay(ing|s|ments?)?, paid, spen[dt]\\w*, tax(es)?(?! refund), loan, mortgage, eat,
  mua, tra (luong|tien|interest|no|gop), thue, chi (luong|thuong|tien)
`)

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
