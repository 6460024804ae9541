/*
 * Checks how texts are split by writing marked pieces in square brackets and joining everything
 * again.
 */
import { splitMarkedText } from './splitMarkedText'

const marked = (text: string) =>
  splitMarkedText(text)
    .map((piece) => (piece.isMarked ? `[${piece.text}]` : piece.text))
    .join('')

// The last row stays whole because the dot in the pattern does not match a line break.
test.each([
  ['<b>Lan<b> invited <<Minh>> today', '[Lan] invited [Minh] today'],
  ['<<Lan>> left', '[Lan] left'],
  ['no marks at all', 'no marks at all'],
  ['<<Lan\n>> left', '<<Lan\n>> left'],
])('splits %j', (text, result) => {
  expect(marked(text)).toBe(result)
})
