import { createHash } from 'node:crypto'
import { sha256 } from './digest'

test.each(['', 'Secret-1', 'Mật khẩu 🔑'])(
  'the digest of "%s" is the one that servers expect',
  (text) => {
    expect(sha256(text)).toBe(createHash('sha256').update(text, 'utf8').digest('hex'))
  },
)
