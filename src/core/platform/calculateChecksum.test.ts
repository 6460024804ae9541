/*
 * Pins the browser's checksum to fixed results, for ASCII text read from bytes and other text read
 * by character code.
 */
import { calculateChecksum } from './calculateChecksum.web'

test.each([
  ['["transactions",{"amount":30000}]', 1773069465],
  ['["transactions",{"description":"Cà phê"}]', 2094001149],
  ['["transactions",{"description":"Phở 🍜"}]', 2290345535],
])('the checksum of %s never changes, because browsers have stored it', (text, written) => {
  expect(calculateChecksum(text)).toBe(written)
})
