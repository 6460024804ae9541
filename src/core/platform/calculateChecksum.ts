const PRIME = 16_777_619
const encoder = new TextEncoder()

/**
 * Calculates a checksum that detects damaged records. The loop processes four bytes at a time, because phones
 * do not compile JavaScript. Otherwise the checksum would take longer than reading the record.
 */
export function calculateChecksum(text: string) {
  const bytes = encoder.encode(text)
  const words = new Int32Array(bytes.buffer, bytes.byteOffset, bytes.length >> 2)
  let sum = bytes.length
  const { length } = words
  for (let index = 0; index < length; index++) sum = Math.imul(sum ^ (words[index] ?? 0), PRIME)
  for (const byte of bytes.subarray(length * 4)) sum = Math.imul(sum ^ byte, PRIME)
  return sum >>> 0
}
