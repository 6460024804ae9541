const PRIME = 16_777_619

/** The phone's checksum for compiled code, which is quickest when it copies nothing. */
export function checksum(text: string) {
  let sum = text.length
  for (let index = 0; index < text.length; index++) {
    sum = Math.imul(sum ^ text.charCodeAt(index), PRIME)
  }
  return sum >>> 0
}
