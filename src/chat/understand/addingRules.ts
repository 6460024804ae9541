import { directionOf } from '@/core/reading/directionOf'
import type { Words } from './rules'

// Both languages share these: people mix them when they speak of money.

const AMOUNT = /\$\d/

/** "Limit 500k", "đừng tiêu quá 2tr", "don't spend over 50" */
export const isExpenseLimitSet: Words = {
  matches: [
    // A fine for speeding and "level 3" of a car park set none.
    /^\D*(\bremind\b|(?<!speed )\blimits?\b|\blevel\b(?! \d)|gioi han|han muc).*\d/,
    /(?<!\b(do|tieu|vat|su) )\b(dung|nhac nho) *((cho|de|khi) *)*(tieu|xai|dung|mua)\b.*\d/,
    /\bdon['’]?t\b(?! forget).*\b(use|using|buy|buying|spend|spending)\b.*\d/,
  ],
  // What money was used for is no warning.
  exceptWritten: /dùng (để |cho |khi )*(tiêu|xài|mua)/i,
  // A limit of nothing is none.
  needs: /\$[\d.]*[1-9]/,
}

export const isAccountLinking: Words = {
  written: /^\s*lk\d{6}\s*$/i,
}

export const isAddIncome: Words = {
  matches: [/\d/],
  reads: (text) => directionOf(text) === 'INCOME',
  needs: AMOUNT,
}

/**
 * "Send money 50k", "gửi tiền cho Bình 50k": with an amount it reads as a payment, too. What the money is
 * for makes it a bill: "chuyển tiền nhà 5tr".
 */
export const SENDS_AMOUNT =
  /^((i|toi|minh|da) )*(sen[dt] *money|(gui|chuyen) *tien) *((to|cho) [^$]*)?\$\d/

/** Whatever names an amount and asks for nothing else. */
export const isAddExpense: Words = {
  matches: [/\d/],
  needs: AMOUNT,
}
