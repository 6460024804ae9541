/*
 * Runs the reader on wrapped, bare and missing pages; a wrapper without usable text must yield an
 * empty string.
 */
import { readPageHtml } from './readPageHtml'

test.each([
  ['a wrapped page', '{"content":"<p>Terms</p>"}', '<p>Terms</p>'],
  ['a bare page', '<p>Terms</p>', '<p>Terms</p>'],
  ['a wrapping without a page', '{"title":"Terms"}', ''],
  ['a page that is no text', '{"content":["<p>"]}', ''],
  ['nothing', null, ''],
])('%s', (_, contents, html) => {
  expect(readPageHtml(contents)).toBe(html)
})
