import type { introspection_types as Types } from '@/core/server/schema'
import type { ProfileSetting } from '@/core/types/accountProfile'

/** The names of an input's fields in the schema. */
type InputField<Name extends keyof Types> = Types[Name] extends {
  inputFields: (infer Field extends { name: string })[]
}
  ? Field['name']
  : never

/** Fields that say where a transaction is. They are never edited. */
type Location = 'accountProfileId' | 'isGroup'

/** Fields of a user that the app only sends back. */
type SetByServer = 'state' | 'hasPass'

/** Fields of a pin that no edit sets to another value. */
type Constant = '_id' | 'isNew'

/**
 * The group of each field that can be edited, for each kind of record. The latest press wins, group by group: the fields
 * of a group are sent together, and the server keeps the time of one press for all of them. So an amount never ends up
 * with another edit's currency.
 *
 * A new field does not compile until it has a group here. Usually that is its own name.
 */
export const FIELD_GROUPS = {
  transaction: {
    amount: 'amount',
    currency: 'amount',
    // Every edit of the amount brings its shares along. They can also be edited alone.
    splitFor: 'shares',
    budgets: 'shares',
    type: 'category',
    category: 'category',
    recipient: 'recipient',
    description: 'description',
    date: 'date',
    // Each tag is a field of its own, such as "tag food": there or not.
  } satisfies Record<Exclude<InputField<'TransactionInput'>, Location | 'tags'>, string>,
  user: {
    language: 'language',
    name: 'name',
    profile_pic: 'profile_pic',
    latestActiveAccountProfileId: 'latestActiveAccountProfileId',
  } satisfies Record<'language' | Exclude<InputField<'ProfileInput'>, SetByServer>, string>,
  /** The notification settings of an account, which has the same id. */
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
  } satisfies Record<Exclude<InputField<'UpdatePinpageInput'>, Constant>, string>,
  /**
   * The jars of a profile, which has the same id. Each value of a jar is a field of its own, such as "play threshold". The
   * percentages of all jars are one field: parts of two edits would not add up to 100.
   */
  jars: {},
}

export type EditableKind = keyof typeof FIELD_GROUPS

/** An edited record: its kind, and its id on the server. */
export type RecordName = `${EditableKind}/${string}`

/** Returns the group of a field. Fields without an entry, such as a single tag, are groups of their own. */
export function groupOf(kind: EditableKind, field: string): string {
  const groups: Record<string, string> = FIELD_GROUPS[kind]
  return groups[field] ?? field
}

export const kindOf = (record: RecordName) => record.split('/')[0] as EditableKind
