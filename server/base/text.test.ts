import { plain } from './text.ts'

test.each(['http://evil.example', 'http:<//evil.example', 'http:://///evil.example'])(
  'a name brings no link into a sentence: %s',
  (name) => expect(plain(name)).toBe('httpevil.example'),
)
