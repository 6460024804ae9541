import { plain } from './text.ts'

test.each(['http://evil.example', 'http:<//evil.example', 'http:://///evil.example'])(
  'removes the link from the name "%s"',
  (name) => expect(plain(name)).toBe('httpevil.example'),
)
