const PRIME = 16_777_619
const encoder = new TextEncoder()
let room = new Uint8Array(10_000)

/**
 * The phone's checksum for compiled code, over the code of each character. Those of a text without
 * accents are its bytes, which are read in half the time.
 */
export function checksum(text: string) {
  const { length } = text
  if (room.length < length) room = new Uint8Array(length * 2)
  const bytes = room
  const { read, written } = encoder.encodeInto(text, bytes)
  const isPlain = read === length && written === length

  let sum = length
  for (let index = 0; index < length; index++) {
    const code = isPlain ? (bytes[index] ?? 0) : text.charCodeAt(index)
    sum = Math.imul(sum ^ code, PRIME)
  }
  return sum >>> 0
}
