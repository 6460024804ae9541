import { DEFAULT_TAG_DATA } from '@/core/constants/defaultTags'
import { type Language, SUPPORTED_LANGUAGE } from '@/core/constants/languages'
import { TagCollection } from '@/core/database/collections/TagCollection'
import { TagPrioritiesCollection } from '@/core/database/collections/TagPrioritiesCollection'
import type { Database } from '@/core/database/Database'
import type { RecordOf } from '@/core/database/schema'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { removeAccents } from '@/core/utils/text'
import { changeRecords } from '@/data/shared/changeRecords'

type KnownTag = RecordOf<typeof TagCollection>

type TagTransactionType = KnownTag['transactionType']

const presentUserId = () => getUserInfo(store.getState())?._id ?? ''

const currentLanguage = () => TranslateService.language() as Language

const addTag = (realm: Database, tag: Omit<KnownTag, '_id' | 'createdAt'>) =>
  realm.create(TagCollection, TagCollection.generate({ ...tag, createdAt: new Date() }))

/** Once: only a device that knows no tag at all gets the built-in ones. */
function addBuiltInTags(realm: Database) {
  if (realm.all(TagCollection).length > 0) return
  for (const transactionType of ['EXPENSE', 'INCOME'] as const) {
    for (const key of DEFAULT_TAG_DATA[transactionType]) {
      for (const language of SUPPORTED_LANGUAGE) {
        const name = TranslateService.translate(key, { lng: language })
        addTag(realm, { name, type: 'DEFAULT', transactionType, language })
      }
    }
  }
}

export const createDefaultTagsRealm = (realm: Database) =>
  changeRecords(realm, 'useTagAPI.createDefaultTagsRealm', () => addBuiltInTags(realm))

/** The built-in tags and those of the user: what only others on this device have typed is their own. */
function tagsFor(realm: Database, userId: string) {
  const ownerOf = new Map<string, string>()
  for (const use of realm.all(TagPrioritiesCollection)) {
    if (ownerOf.get(use.tagId) !== userId) ownerOf.set(use.tagId, use.userId)
  }
  return realm
    .all(TagCollection)
    .filter(({ _id, type }) => type === 'DEFAULT' || (ownerOf.get(_id) ?? userId) === userId)
}

/** Somebody who was a guest here beside an account may have typed the same as both. */
const withoutRepeats = (tags: KnownTag[]) =>
  tags.filter(({ name }, index) => tags.findIndex((tag) => tag.name === name) === index)

/** The tags that the current user has used, the most used first, whatever their type and language. */
export function getPriorityTagsRealm(realm: Database): KnownTag[] {
  const userId = presentUserId()
  const used = realm
    .all(TagPrioritiesCollection)
    .filter((use) => use.userId === userId)
    .sort((one, other) => other.priorityPoint - one.priorityPoint)
    .flatMap(({ tagId }) => realm.get(TagCollection, tagId) ?? [])
  return withoutRepeats(used)
}

const toSearched = (text: string) => removeAccents(text).toLowerCase()

export interface TagSearch {
  transactionType: TagTransactionType
  /** Names to leave out. */
  addedTags: readonly string[]
  tagText: string
}

/** First what the user has used, in any language, then the other tags of the current language. */
export function getSuggestTagsRealm(
  realm: Database,
  { transactionType, addedTags, tagText }: TagSearch,
): KnownTag[] {
  const used = getPriorityTagsRealm(realm)
  const usedIds = new Set(used.map(({ _id }) => _id))
  const others = tagsFor(realm, presentUserId()).filter(
    ({ _id, language }) => language === currentLanguage() && !usedIds.has(_id),
  )
  const searched = toSearched(tagText.trim())

  const found = [...used, ...others].filter(
    (tag) =>
      tag.transactionType === transactionType &&
      toSearched(tag.name).includes(searched) &&
      !addedTags.includes(tag.name),
  )
  return withoutRepeats(found)
}

export interface SavedTags {
  /** The names of the tags that a saved transaction carries. */
  addedTagsByUser?: readonly string[]
  transactionType: TagTransactionType
}

/** Keeps the names that the user's tags lack, in any language or type. */
export async function addCustomTagRealm(
  realm: Database,
  { addedTagsByUser = [], transactionType }: SavedTags,
) {
  if (addedTagsByUser.length === 0) return true
  return changeRecords(realm, 'useTagAPI.addCustomTagRealm', () => {
    // A chat can save a tag before the form, which offers the built-in ones, was ever open.
    addBuiltInTags(realm)
    const known = new Set(tagsFor(realm, presentUserId()).map(({ name }) => name))
    for (const name of new Set(addedTagsByUser)) {
      if (known.has(name)) continue
      addTag(realm, { name, type: 'CUSTOM', transactionType, language: currentLanguage() })
    }
  })
}

export interface TagUses {
  userId: string
  addedTagsByUser?: readonly string[]
}

/** Counts one use of each name, so that a user's favourites are offered first. */
export async function addOrUpdateTagPrioritiesRealm(
  realm: Database,
  { userId, addedTagsByUser = [] }: TagUses,
) {
  if (addedTagsByUser.length === 0) return true
  return changeRecords(realm, 'useTagAPI.addOrUpdateTagPrioritiesRealm', () => {
    for (const name of addedTagsByUser) countUse(realm, userId, name)
  })
}

function countUse(realm: Database, userId: string, name: string) {
  const tagId = tagsFor(realm, userId).find((tag) => tag.name === name)?._id
  if (!tagId) return
  const uses = realm
    .all(TagPrioritiesCollection)
    .find((use) => use.userId === userId && use.tagId === tagId)
  if (uses) {
    const priorityPoint = uses.priorityPoint + 1
    realm.update(TagPrioritiesCollection, uses._id, { priorityPoint })
  } else {
    const first = { userId, tagId, priorityPoint: 1, createdAt: new Date() }
    realm.create(TagPrioritiesCollection, TagPrioritiesCollection.generate(first))
  }
}
