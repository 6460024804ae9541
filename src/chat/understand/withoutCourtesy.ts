import { normalizeText } from '@/core/reading/normalizeText'

// Without marks, which many people leave out.
const BEFORE =
  /^(?:(?:ok(?:ay)?|yes|yeah|sure|u?h?m+|maybe|just|only|show(?: me)?|give(?: me)?|i want|for|in|from|of|during|over|the|u|da|vang|chac|thi|la|cho(?: (?:minh|toi|em))?(?: xem)?|xem|coi|lay|trong|cua|chi)[ ,.]+)+/
const BEHIND =
  /(?:[ ,.!]+(?:please|pls|plz|thanks|thank you|only|ok|then|so far|nhe|nha|nghe|di|thoi|a|voi|do|ay|ban|giup minh|cung duoc|la duoc))*[ .,!?]*$/

/** What somebody answers, less the words that only make it a sentence: "for this month, please" */
export const withoutCourtesy = (said: string): string =>
  normalizeText(said).replace(BEHIND, '').replace(BEFORE, '')
