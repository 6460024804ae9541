interface TextPiece {
  text: string
  isMarked: boolean
}

const MARKED = /<<(.*?)>>|<b>(.*?)<b>/g

/** Splits a text into marked and other pieces. Both `<<word>>` and `<b>word<b>` mark a word. */
export function splitMarkedText(text: string): TextPiece[] {
  const pieces: TextPiece[] = []
  let end = 0
  for (const match of text.matchAll(MARKED)) {
    pieces.push({ text: text.slice(end, match.index), isMarked: false })
    pieces.push({ text: match[1] ?? match[2] ?? '', isMarked: true })
    end = match.index + match[0].length
  }
  pieces.push({ text: text.slice(end), isMarked: false })
  return pieces.filter((piece) => piece.text !== '')
}
