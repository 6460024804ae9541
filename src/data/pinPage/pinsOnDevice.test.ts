/*
 * Tests the pins on the device against a real `Database` that is emptied before each test. One
 * test checks which default pins a user gets, and the other takes a custom pin through creation,
 * renaming and deletion. Both create a profile first, and the second reads its results through
 * `getPinsUnpaidUser`, so it also covers the filtering and translation of titles.
 */
import { trialUserId } from '@/core/constants/guest'
import { PinPagesCollection } from '@/core/database/collections/PinPagesCollection'
import { Database } from '@/core/database/Database'
import { openStorage } from '@/core/database/openStorage'
import { realmConfig } from '@/core/database/realmConfig'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { persistor } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { createAccountProfileRealm } from '@/data/accountProfile/profileOnDevice'
import { create5DefaultPinPages } from './create5DefaultPinPages'
import {
  createPinPageItem,
  deletePinPageRealmItem,
  getPinsUnpaidUser,
  type NewPin,
  updatePinPageRealmItem,
} from './pinsOnDevice'

let realm: Database
// Empties the database after opening it, so that pins of an earlier test cannot change the
// expected lists.
beforeEach(async () => {
  realm = await Database.open(realmConfig, openStorage)
  await realm.write(() => realm.deleteAll())
})
afterEach(() => realm.close())
// Writes out pending state of the persisted store before the tests end.
afterAll(() => persistor.flush())

/**
 * Reads the records anew on each call, as the app's list would show them after the latest write.
 */
const listPins = () =>
  getPinsUnpaidUser(
    realm.all(PinPagesCollection),
    getSelectedProfileId(),
    TranslateService.translateText,
  )
const getTitles = () => listPins().map(({ title }) => title)

const lunches: NewPin = {
  screen: { name: 'TRANSACTION_HISTORY', params: {} },
  title: 'Ăn trưa',
  iconName: 'star',
  color: 'ACCENT1',
  filters: [{ type: 'search-query', codes: ['trưa'] }],
  sort: { type: 1, orderBy: 11, groupBy: null },
}

// The trial user gets no tutorial pin, so four pins are expected instead of five.
test.each([
  { userId: 'an', keys: ['addExpense', 'addIncome', 'tranHistory', 'reports', 'tutorials'] },
  { userId: trialUserId, keys: ['addExpense', 'addIncome', 'tranHistory', 'reports'] },
])('creates $keys.length default pins for $userId, once', async ({ userId, keys }) => {
  await createAccountProfileRealm(realm, { userId, nickname: '' })
  await create5DefaultPinPages(realm, userId)
  // The second call must add nothing, or the list of titles below would contain each key twice.
  await create5DefaultPinPages(realm, userId)
  const pins = realm.all(PinPagesCollection)
  // The stored titles are translation keys. They only become readable text in `getPinsUnpaidUser`.
  expect(pins.map(({ title }) => title)).toEqual(keys)
  expect(pins[0]).toMatchObject({ titleEN: 'Add Expense', titleVI: 'Them chi tieu' })
})

test('lists a new pin after the default ones, updates it and deletes it', async () => {
  TranslateService.apply('vi')
  await createAccountProfileRealm(realm, { userId: 'an', nickname: '' })
  await create5DefaultPinPages(realm, 'an')
  expect(await createPinPageItem(realm, lunches)).toBe(true)
  // Five default pins are stored, but the history and the reports are hidden, which leaves three,
  // plus the new one.
  expect(getTitles()).toEqual(['Thêm chi tiêu', 'Thêm thu nhập', 'Hướng dẫn sử dụng', 'Ăn trưa'])

  const pin = listPins().at(-1)
  expect(pin).toMatchObject(lunches)
  await updatePinPageRealmItem(realm, pin?._id ?? '', { title: 'Ăn tối' })
  // Only the title may change: the update passes no sort order or filters, and the stored ones
  // have to survive.
  expect(listPins().at(-1)).toEqual({ ...pin, title: 'Ăn tối' })
  await deletePinPageRealmItem(realm, pin?._id ?? '')
  expect(getTitles()).toHaveLength(3)
})
