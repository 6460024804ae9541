const PAYMENT_CONJUNCTIONS =
  'and|then|plus|later|after that|as well as|along with|và|va|rồi|sau đó|sau do|xong'

/** Matches the separators between payments, as in "taxi 80k, lunch 25k + tea 35k and then milk 20k. Rent 50k". */
export const PAYMENT_SEPARATORS = new RegExp(
  String.raw`(?:,\s*|\s+)(?:(?:${PAYMENT_CONJUNCTIONS})\s+)+|,\s+|,(?=\p{L})|\s*[+&]\s*|\s*[./–-]\s+(?=\p{L})|\s+\/\s+`,
  'giu',
)
