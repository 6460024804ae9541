const HASHTAG = /(#[\p{L}\p{M}\p{N}_]+)/u

/** Splits a text into its hashtags and the text between them. */
export const splitHashtags = (text: string) =>
  text
    .split(HASHTAG)
    .map((piece, index) => ({ piece, isHashtag: index % 2 === 1 }))
    .filter(({ piece }) => piece !== '')
