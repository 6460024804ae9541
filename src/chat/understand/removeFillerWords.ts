import { normalizeText } from '@/core/analysis/normalizeText'

// These patterns match texts without accents, because many users omit them.
const BEFORE =
  /^(?:(?:ok(?:ay)?|yes|yeah|sure|u?h?m+|maybe|just|only|show(?: me)?|give(?: me)?|i want|for|in|from|of|during|over|the|u|da|vang|chac|thi|la|cho(?: (?:minh|toi|em))?(?: xem)?|xem|coi|lay|trong|cua|chi)[ ,.]+)+/
const AFTER =
  /(?:[ ,.!]+(?:please|pls|plz|thanks|thank you|only|ok|then|so far|nhe|nha|nghe|di|thoi|a|voi|do|ay|ban|giup minh|cung duoc|la duoc))*[ .,!?]*$/

/**
 * Removes filler words from the start and the end of a text. For example, "for this month, please" becomes "this
 * month".
 */
export const removeFillerWords = (text: string): string =>
  normalizeText(text).replace(AFTER, '').replace(BEFORE, '')
