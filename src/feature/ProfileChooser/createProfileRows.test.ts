/*
 * Checks the order and the unread counts of the profile rows, and the empty result for an unknown
 * selection.
 */
import { createSampleProfile } from '@/test/samples'
import { createProfileRows } from './createProfileRows'

/**
 * Deliberately unsorted: "c" must stay before "b" after "a" moves up.
 */
const profiles = ['c', 'a', 'b'].map((id) => createSampleProfile(id))
const unread = [{ _id: '1', accountProfileId: 'b', userUnreadCount: 3 }]

test('lists the selected profile first, and adds the number of unread messages', () => {
  const rows = createProfileRows(profiles, unread, 'a')
  expect(rows.map(({ _id, userUnreadCount }) => [_id, userUnreadCount])).toEqual([
    ['a', 0],
    ['c', 0],
    ['b', 3],
  ])
  expect(createProfileRows(profiles, unread, 'gone')).toEqual([])
})
