/*
 * Checks which addresses `parseAppLink` accepts and how it splits them, using a fixed scheme and
 * domain instead of the build's values.
 */
import { parseAppLink } from './appLink'

const read = (address: string) => parseAppLink(address, 'taviro', 'link.taviro.test')

it.each([
  ['taviro://verify-email?token=a1', { path: '/verify-email', token: 'a1', email: '' }],
  ['taviro:///reset-password?token=b%2D2#top', { path: '/reset-password', token: 'b-2' }],
  [
    'https://link.taviro.test/invite-group/token=c3&email=an%40mail.test',
    { token: 'c3', email: 'an%40mail.test' },
  ],
  [
    'https://link.taviro.test/invite-group?token=c3&email=an+home%40mail.test',
    { path: '/invite-group', token: 'c3', email: 'an+home@mail.test' },
  ],
  ['https://LINK.taviro.test/verify-email?x=1&token=d4', { path: '/verify-email', token: 'd4' }],
])('reads %s', (address, link) => {
  // `toMatchObject` compares only the listed fields, so a row can leave out `path` or `email`.
  expect(read(address)).toMatchObject(link)
})

// The first address merely begins with the link domain, so it fails because the whole host is
// compared.
it.each([
  'https://link.taviro.test.evil.test/verify-email?token=e5',
  'http://link.taviro.test/verify-email?token=f6',
  'fb123://verify-email?token=g7',
  'nonsense',
])('ignores %s', (address) => {
  expect(read(address)).toBeNull()
})

it('ignores all web links in a build without a link domain', () => {
  // Host and domain are both empty here and would match without the check for an empty domain.
  expect(parseAppLink('https:///verify-email?token=a1', 'taviro', '')).toBeNull()
})
