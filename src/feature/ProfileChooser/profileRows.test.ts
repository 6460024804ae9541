/*
 * Covers the row order, the default count of 0 and a selected id that matches no profile.
 */
import { sampleProfile } from '@/test/samples'
import { toProfileRows } from './profileRows'

/**
 * Not alphabetical, so sorting by id would fail the test.
 */
const profiles = ['c', 'a', 'b'].map((id) => sampleProfile(id))
const unread = [{ _id: '1', accountProfileId: 'b', userUnreadCount: 3 }]

test('lists the selected profile first, and adds the number of unread messages', () => {
  const rows = toProfileRows(profiles, unread, 'a')
  expect(rows.map(({ _id, userUnreadCount }) => [_id, userUnreadCount])).toEqual([
    ['a', 0],
    ['c', 0],
    ['b', 3],
  ])
  expect(toProfileRows(profiles, unread, 'gone')).toEqual([])
})
