/*
 * Tests the tags on the device against a database that is emptied before each test. Saving takes
 * two steps: missing tags are created, then their uses are counted. The current user and language
 * come from the store and the translation service, so the tests switch them there.
 */
import { TagCollection } from '@/core/database/collections/TagCollection'
import { TagPrioritiesCollection } from '@/core/database/collections/TagPrioritiesCollection'
import { Database } from '@/core/database/Database'
import { openStorage } from '@/core/database/openStorage'
import { realmConfig } from '@/core/database/realmConfig'
import { updateUserInfo } from '@/core/store/slices/user'
import { persistor, store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import {
  addCustomTagRealm,
  addOrUpdateTagPrioritiesRealm,
  createDefaultTagsRealm,
  getPriorityTagsRealm,
  getSuggestTagsRealm,
  type TagSearch,
} from './tagsOnDevice'

let realm: Database
beforeEach(async () => {
  realm = await Database.open(realmConfig, openStorage)
  await realm.write(() => realm.deleteAll())
  store.dispatch(updateUserInfo({ _id: 'an' }))
  TranslateService.apply('en')
})
afterEach(() => realm.close())
afterAll(() => persistor.flush())

/** Saves tags as the form does when it saves a transaction. */
async function save(names: string[], transactionType: 'EXPENSE' | 'INCOME' = 'EXPENSE') {
  const userId = store.getState().user.userInfo?._id ?? ''
  // Must finish before the uses are counted, because counting skips a name that has no stored tag.
  await addCustomTagRealm(realm, { addedTagsByUser: names, transactionType })
  await addOrUpdateTagPrioritiesRealm(realm, { addedTagsByUser: names, userId })
}

const getSuggestedNames = (search: Partial<TagSearch> = {}) =>
  getSuggestTagsRealm(realm, {
    transactionType: 'EXPENSE',
    addedTags: [],
    tagText: '',
    ...search,
  }).map(({ name }) => name)

test('creates the built-in tags of both languages only once', async () => {
  await createDefaultTagsRealm(realm)
  await createDefaultTagsRealm(realm)
  const tags = realm.all(TagCollection)
  // Each of the 31 built-in tags is stored once per language, which makes 62. The second call
  // finds existing tags and adds none.
  expect(tags).toHaveLength(62)
  expect(tags.slice(0, 2).map(({ name }) => name)).toEqual([
    'food & beverage',
    'thực phẩm & đồ uống',
  ])
})

test('ignores accents, capitals and surrounding spaces in the search text', async () => {
  TranslateService.apply('vi')
  await createDefaultTagsRealm(realm)
  // The search text is reduced to "tien" and may match anywhere in a name, hence "tiện" in the
  // last result. "tiền gas" is left out because the transaction already has it.
  expect(getSuggestedNames({ tagText: '  TIEN ', addedTags: ['tiền gas'] })).toEqual([
    'tiền phí vận chuyển',
    'tiền thuê nhà',
    'tiền nước',
    'tiền điện thoại',
    'tiền điện',
    'hoá đơn tiện ích khác',
  ])
})

test('creates the built-in tags even if a tag was saved from the chat before', async () => {
  await save(['coffee'])
  // The 62 built-in tags and "coffee".
  expect(realm.all(TagCollection)).toHaveLength(63)
})

test('suggests the most used tags of the transaction type first, in any language', async () => {
  await save(['coffee', 'salary'])
  await save(['rentals', 'coffee', 'bún chả'])
  TranslateService.apply('vi')
  // "coffee" leads with two uses. "rentals" and "bún chả" have one each and keep the order in
  // which they were first counted. "salary" is missing because it is a built-in income tag,
  // although it was saved with an expense.
  expect(getSuggestedNames().slice(0, 4)).toEqual([
    'coffee',
    'rentals',
    'bún chả',
    'thực phẩm & đồ uống',
  ])
  expect(getSuggestedNames({ transactionType: 'INCOME' })[0]).toBe('salary')

  const points = realm.all(TagPrioritiesCollection).map(({ priorityPoint }) => priorityPoint)
  // In order of first use: coffee, salary, rentals, bún chả.
  expect(points).toEqual([2, 1, 1, 1])
  store.dispatch(updateUserInfo({ _id: 'binh' }))
  expect(getPriorityTagsRealm(realm)).toEqual([])
})

test('does not suggest tags that another user of the device has typed', async () => {
  await save(['bakery', 'my secret'])
  store.dispatch(updateUserInfo({ _id: 'binh' }))
  // A tag record does not name its owner; the owner is found through the recorded uses, which here
  // belong to "an".
  expect(getSuggestedNames({ tagText: 'secret' })).toEqual([])

  // The other user's "bakery" does not count as existing, so this creates a second tag with the
  // same name, for income.
  await save(['bakery'], 'INCOME')
  expect(getSuggestedNames({ tagText: 'bakery', transactionType: 'INCOME' })).toEqual(['bakery'])
  store.dispatch(updateUserInfo({ _id: 'an' }))
  expect(getSuggestedNames().slice(0, 2)).toEqual(['bakery', 'my secret'])
})
