import { findDirection } from '@/core/analysis/findDirection'
import type { IntentPatterns } from './rules'

// These rules apply to both languages, because users mix them in messages about money.

const AMOUNT = /\$\d/

/** Matches requests for a spending limit, such as "limit 500k" and "don't spend over 50". */
export const isExpenseLimitSet: IntentPatterns = {
  matches: [
    // Excludes a fine for breaking the speed limit, and "level 3" of a car park.
    /^\D*(\bremind\b|(?<!speed )\blimits?\b|\blevel\b(?! \d)|gioi han|han muc).*\d/,
    /(?<!\b(do|tieu|vat|su) )\b(dung|nhac nho) *((cho|de|khi) *)*(tieu|xai|dung|mua)\b.*\d/,
    /\bdon['’]?t\b(?! forget).*\b(use|using|buy|buying|spend|spending)\b.*\d/,
  ],
  // "Dùng để mua" (used to buy) is a payment. Without accents, "dùng" looks like "đừng" (do not).
  exceptOriginal: /dùng (để |cho |khi )*(tiêu|xài|mua)/i,
  // The amount must not be zero.
  requires: /\$[\d.]*[1-9]/,
}

export const isAccountLinking: IntentPatterns = {
  matchesOriginal: /^\s*lk\d{6}\s*$/i,
}

export const isAddIncome: IntentPatterns = {
  matches: [/\d/],
  condition: (text) => findDirection(text) === 'INCOME',
  requires: AMOUNT,
}

/**
 * Matches a transfer with its amount, such as "send money 50k". Excludes bills, which name a purpose, as in "chuyển
 * tiền nhà 5tr" (pay the rent, 5 million).
 */
export const TRANSFER_WITH_AMOUNT =
  /^((i|toi|minh|da) )*(sen[dt] *money|(gui|chuyen) *tien) *((to|cho) [^$]*)?\$\d/

/** Matches every text with an amount. `TESTS` then excludes texts that have another intent. */
export const isAddExpense: IntentPatterns = {
  matches: [/\d/],
  requires: AMOUNT,
}
