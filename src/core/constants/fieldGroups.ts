import type { introspection_types as Types } from '@/core/server/schema'
import type { ProfileSetting } from '@/core/types/accountProfile'

/** The field names of a GraphQL input type. */
type InputField<Name extends keyof Types> = Types[Name] extends {
  inputFields: (infer Field extends { name: string })[]
}
  ? Field['name']
  : never

/** Fields that say which ledger a transaction belongs to. They are never edited. */
type LedgerField = 'accountProfileId' | 'isGroup'

/** Fields of a user that the app sends but never edits. */
type ReadOnlyUserField = 'state' | 'hasPass'

/** Fields of a pin that are never edited. */
type ReadOnlyPinField = '_id' | 'isNew'

/**
 * The group of each editable field, for each kind of record. The latest edit of a group wins. The fields of a group are sent
 * together and share the time of the edit, so an amount never ends up with the currency of another edit.
 *
 * A new field does not compile until it has a group, which is usually its own name.
 */
export const FIELD_GROUPS = {
  transaction: {
    amount: 'amount',
    currency: 'amount',
    // Every edit of the amount also sends the shares, but the shares can be edited alone.
    splitFor: 'shares',
    budgets: 'shares',
    type: 'category',
    category: 'category',
    recipient: 'recipient',
    description: 'description',
    date: 'date',
    // Each tag is a separate field, such as "tag food".
  } satisfies Record<Exclude<InputField<'TransactionInput'>, LedgerField | 'tags'>, string>,
  user: {
    language: 'language',
    name: 'name',
    profile_pic: 'profile_pic',
    latestActiveAccountProfileId: 'latestActiveAccountProfileId',
  } satisfies Record<'language' | Exclude<InputField<'ProfileInput'>, ReadOnlyUserField>, string>,
  /** The notification settings of an account. They have the same id as the account. */
  notifications: {
    addTransactionRemind: 'addTransactionRemind',
    tutorialRemind: 'tutorialRemind',
    updateRemind: 'updateRemind',
  } satisfies Record<InputField<'NotificationSettingInput'>, string>,
  profile: {
    name: 'name',
    avatar: 'avatar',
    currencies: 'currencies',
  } satisfies Record<ProfileSetting, string>,
  pin: {
    title: 'title',
    iconName: 'iconName',
    color: 'color',
    filters: 'filters',
    sort: 'sort',
    isQuickPin: 'isQuickPin',
  } satisfies Record<Exclude<InputField<'UpdatePinpageInput'>, ReadOnlyPinField>, string>,
  /**
   * The jars of a profile. They have the same id as the profile. Each value of a jar is a separate field, such as "play
   * threshold". The percentages of all jars are one field, because two separate edits might not add up to 100.
   */
  jars: {},
}

export type EditableRecordKind = keyof typeof FIELD_GROUPS

/** Identifies a record by its kind and its id on the server. */
export type RecordKey = `${EditableRecordKind}/${string}`

/** Returns the group of a field. A field without an entry, such as a tag, is its own group. */
export function getFieldGroup(kind: EditableRecordKind, field: string): string {
  const groups: Record<string, string> = FIELD_GROUPS[kind]
  return groups[field] ?? field
}

export const getRecordKind = (record: RecordKey) => record.split('/')[0] as EditableRecordKind
