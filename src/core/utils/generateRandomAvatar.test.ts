/*
 * Runs 300 ids that differ only in their last three digits through the hash, which must still
 * reach every icon and colour.
 */
import { generateRandomAvatar } from './generateRandomAvatar'

test('gives a profile the same avatar each time, and spreads all avatars over the profiles', () => {
  const ids = Array.from(
    { length: 300 },
    (_, index) => `65a1f0c2${index.toString(16).padStart(16, '0')}`,
  )
  const avatars = ids.map(generateRandomAvatar)
  expect(ids.map(generateRandomAvatar)).toEqual(avatars)
  expect(new Set(avatars.map(({ avatar }) => avatar)).size).toBe(5)
  // The list has 13 entries, but PRIMARY60 is in it twice.
  expect(new Set(avatars.map(({ avatarColor }) => avatarColor)).size).toBe(12)
})
