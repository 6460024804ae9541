const HASHTAG = /(#[\p{L}\p{M}\p{N}_]+)/u

/** The pieces of a text in order; those that begin with "#" and hold more are its hashtags. */
export const splitHashtags = (text: string) =>
  text
    .split(HASHTAG)
    .map((piece, index) => ({ piece, isHashtag: index % 2 === 1 }))
    .filter(({ piece }) => piece !== '')
