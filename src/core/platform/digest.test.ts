/*
 * Compares the app's digest with Node's for empty, ASCII and multi-byte text.
 */
import { createHash } from 'node:crypto'
import { sha256 } from './digest'

test.each(['', 'Secret-1', 'Mật khẩu 🔑'])('returns the same digest of "%s" as Node.js', (text) => {
  expect(sha256(text)).toBe(createHash('sha256').update(text, 'utf8').digest('hex'))
})
