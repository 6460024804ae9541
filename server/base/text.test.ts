/*
 * Checks that `sanitizeName` removes `://` even if `<` splits it or characters repeat.
 */
import { sanitizeName } from './text.ts'

test.each(['http://evil.example', 'http:<//evil.example', 'http:://///evil.example'])(
  'removes the link from the name "%s"',
  (name) => expect(sanitizeName(name)).toBe('httpevil.example'),
)
