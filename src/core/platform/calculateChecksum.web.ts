const PRIME = 16_777_619
const encoder = new TextEncoder()
let buffer = new Uint8Array(10_000)

/**
 * Calculates a checksum that detects damaged records. Browsers compile JavaScript, so a loop over all
 * characters is faster there than the version for phones. For ASCII text, it reads the characters from the
 * UTF-8 bytes, which takes half the time.
 */
export function calculateChecksum(text: string) {
  const { length } = text
  if (buffer.length < length) buffer = new Uint8Array(length * 2)
  const bytes = buffer
  const { read, written } = encoder.encodeInto(text, bytes)
  const isAscii = read === length && written === length

  let sum = length
  for (let index = 0; index < length; index++) {
    const code = isAscii ? (bytes[index] ?? 0) : text.charCodeAt(index)
    sum = Math.imul(sum ^ code, PRIME)
  }
  return sum >>> 0
}
