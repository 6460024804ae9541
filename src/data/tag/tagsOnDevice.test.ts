import { TagCollection } from '@/core/database/collections/TagCollection'
import { TagPrioritiesCollection } from '@/core/database/collections/TagPrioritiesCollection'
import { Database } from '@/core/database/Database'
import { realmConfig } from '@/core/database/realmConfig'
import { openStorage } from '@/core/database/storage'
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

/** What the form does with the tags of a transaction that it has saved. */
async function save(names: string[], transactionType: 'EXPENSE' | 'INCOME' = 'EXPENSE') {
  const userId = store.getState().user.userInfo?._id ?? ''
  await addCustomTagRealm(realm, { addedTagsByUser: names, transactionType })
  await addOrUpdateTagPrioritiesRealm(realm, { addedTagsByUser: names, userId })
}

const suggested = (search: Partial<TagSearch> = {}) =>
  getSuggestTagsRealm(realm, {
    transactionType: 'EXPENSE',
    addedTags: [],
    tagText: '',
    ...search,
  }).map(({ name }) => name)

test('a device starts with the built-in tags of both languages, once', async () => {
  await createDefaultTagsRealm(realm)
  await createDefaultTagsRealm(realm)
  const tags = realm.all(TagCollection)
  expect(tags).toHaveLength(62)
  expect(tags.slice(0, 2).map(({ name }) => name)).toEqual([
    'food & beverage',
    'thực phẩm & đồ uống',
  ])
})

test('a search minds neither accents, capitals nor blanks around it', async () => {
  TranslateService.apply('vi')
  await createDefaultTagsRealm(realm)
  expect(suggested({ tagText: '  TIEN ', addedTags: ['tiền gas'] })).toEqual([
    'tiền phí vận chuyển',
    'tiền thuê nhà',
    'tiền nước',
    'tiền điện thoại',
    'tiền điện',
    'hoá đơn tiện ích khác',
  ])
})

test('the built-in tags are there although a chat saved a tag first', async () => {
  await save(['coffee'])
  expect(realm.all(TagCollection)).toHaveLength(63)
})

test('what a user has used leads, in any language and for its own type', async () => {
  await save(['coffee', 'salary'])
  await save(['rentals', 'coffee', 'bún chả'])
  TranslateService.apply('vi')
  expect(suggested().slice(0, 4)).toEqual(['coffee', 'rentals', 'bún chả', 'thực phẩm & đồ uống'])
  expect(suggested({ transactionType: 'INCOME' })[0]).toBe('salary')

  const points = realm.all(TagPrioritiesCollection).map(({ priorityPoint }) => priorityPoint)
  expect(points).toEqual([2, 1, 1, 1])
  store.dispatch(updateUserInfo({ _id: 'binh' }))
  expect(getPriorityTagsRealm(realm)).toEqual([])
})

test('nobody is offered what another person on this device has typed', async () => {
  await save(['bakery', 'my secret'])
  store.dispatch(updateUserInfo({ _id: 'binh' }))
  expect(suggested({ tagText: 'secret' })).toEqual([])

  await save(['bakery'], 'INCOME')
  expect(suggested({ tagText: 'bakery', transactionType: 'INCOME' })).toEqual(['bakery'])
  store.dispatch(updateUserInfo({ _id: 'an' }))
  expect(suggested().slice(0, 2)).toEqual(['bakery', 'my secret'])
})
