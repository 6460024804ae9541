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
import { tryWriteRecords } from '@/data/shared/tryWriteRecords'

type StoredTag = RecordOf<typeof TagCollection>

type TagTransactionType = StoredTag['transactionType']

const getCurrentUserId = () => getUserInfo(store.getState())?._id ?? ''

const getCurrentLanguage = () => TranslateService.language() as Language

const addTag = (realm: Database, tag: Omit<StoredTag, '_id' | 'createdAt'>) =>
  realm.create(TagCollection, TagCollection.generate({ ...tag, createdAt: new Date() }))

/** Adds the built-in tags if the device has no tags yet. */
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
  tryWriteRecords(realm, 'useTagAPI.createDefaultTagsRealm', () => addBuiltInTags(realm))

/**
 * Returns the built-in tags and those that the given user has created. Does not return the tags of other users of this
 * device.
 */
function findUserTags(realm: Database, userId: string) {
  const ownerIds = new Map<string, string>()
  for (const use of realm.all(TagPrioritiesCollection)) {
    if (ownerIds.get(use.tagId) !== userId) ownerIds.set(use.tagId, use.userId)
  }
  return realm
    .all(TagCollection)
    .filter(({ _id, type }) => type === 'DEFAULT' || (ownerIds.get(_id) ?? userId) === userId)
}

/** Removes tags with the same name. A user may have created a tag as a guest, and again after signing up. */
const removeDuplicates = (tags: StoredTag[]) =>
  tags.filter(({ name }, index) => tags.findIndex((tag) => tag.name === name) === index)

/**
 * Returns the tags that the current user has used, in all languages and for all transaction types. The most used tag
 * comes first.
 */
export function getPriorityTagsRealm(realm: Database): StoredTag[] {
  const userId = getCurrentUserId()
  const used = realm
    .all(TagPrioritiesCollection)
    .filter((use) => use.userId === userId)
    .sort((one, other) => other.priorityPoint - one.priorityPoint)
    .flatMap(({ tagId }) => realm.get(TagCollection, tagId) ?? [])
  return removeDuplicates(used)
}

const toSearchText = (text: string) => removeAccents(text).toLowerCase()

export interface TagSearch {
  transactionType: TagTransactionType
  /** The names of tags that the transaction already has. They are not suggested again. */
  addedTags: readonly string[]
  tagText: string
}

/**
 * Returns tags that match the typed text. Tags that the user has used come first, in any language. Other tags in the
 * current language follow.
 */
export function getSuggestTagsRealm(
  realm: Database,
  { transactionType, addedTags, tagText }: TagSearch,
): StoredTag[] {
  const used = getPriorityTagsRealm(realm)
  const usedIds = new Set(used.map(({ _id }) => _id))
  const others = findUserTags(realm, getCurrentUserId()).filter(
    ({ _id, language }) => language === getCurrentLanguage() && !usedIds.has(_id),
  )
  const searched = toSearchText(tagText.trim())

  const found = [...used, ...others].filter(
    (tag) =>
      tag.transactionType === transactionType &&
      toSearchText(tag.name).includes(searched) &&
      !addedTags.includes(tag.name),
  )
  return removeDuplicates(found)
}

export interface SavedTags {
  /** The names of all tags of the saved transaction. */
  addedTagsByUser?: readonly string[]
  transactionType: TagTransactionType
}

/** Creates the tags of a saved transaction that do not exist yet. */
export async function addCustomTagRealm(
  realm: Database,
  { addedTagsByUser = [], transactionType }: SavedTags,
) {
  if (addedTagsByUser.length === 0) return true
  return tryWriteRecords(realm, 'useTagAPI.addCustomTagRealm', () => {
    // Usually, the transaction form has already created the built-in tags, but the user may record the first
    // transaction in the chat.
    addBuiltInTags(realm)
    const existingNames = new Set(findUserTags(realm, getCurrentUserId()).map(({ name }) => name))
    for (const name of new Set(addedTagsByUser)) {
      if (existingNames.has(name)) continue
      addTag(realm, { name, type: 'CUSTOM', transactionType, language: getCurrentLanguage() })
    }
  })
}

export interface TagUses {
  userId: string
  addedTagsByUser?: readonly string[]
}

/** Increases the use count of each tag, so that the most used tags are suggested first. */
export async function addOrUpdateTagPrioritiesRealm(
  realm: Database,
  { userId, addedTagsByUser = [] }: TagUses,
) {
  if (addedTagsByUser.length === 0) return true
  return tryWriteRecords(realm, 'useTagAPI.addOrUpdateTagPrioritiesRealm', () => {
    for (const name of addedTagsByUser) countUse(realm, userId, name)
  })
}

function countUse(realm: Database, userId: string, name: string) {
  const tagId = findUserTags(realm, userId).find((tag) => tag.name === name)?._id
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
