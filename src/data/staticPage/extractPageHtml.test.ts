/*
 * Checks that HTML is taken out of JSON or passed through unchanged, and that unusable input gives
 * an empty string.
 */
import { extractPageHtml } from './extractPageHtml'

test.each([
  ['HTML inside JSON', '{"content":"<p>Terms</p>"}', '<p>Terms</p>'],
  ['plain HTML', '<p>Terms</p>', '<p>Terms</p>'],
  ['JSON without content', '{"title":"Terms"}', ''],
  ['JSON whose content is not a string', '{"content":["<p>"]}', ''],
  ['null', null, ''],
])('returns the HTML of a page from %s', (_, contents, html) => {
  expect(extractPageHtml(contents)).toBe(html)
})
