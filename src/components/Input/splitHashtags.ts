const HASHTAG = /(#[\p{L}\p{M}\p{N}_]+)/u

/** Splits "Lunch #food today" into "Lunch ", "#food" and " today". */
export const splitHashtags = (text: string) =>
  text
    .split(HASHTAG)
    .map((piece, index) => ({ piece, isHashtag: index % 2 === 1 }))
    .filter(({ piece }) => piece !== '')
