import type { introspection_types as Types } from '@/core/server/schema'
import type { ProfileSetting } from '@/core/types/accountProfile'

/** The field names of a GraphQL input type. */
type InputField<Name extends keyof Types> = Types[Name] extends {
  inputFields: (infer Field extends { name: string })[]
}
  ? Field['name']
  : never

/** Fields that identify the ledger of a transaction. Users cannot edit them. */
type LedgerField = 'accountProfileId' | 'isGroup'

type ReadOnlyUserField = 'state' | 'hasPass'

type ReadOnlyPinField = '_id' | 'isNew'

/**
 * Groups the editable fields of each kind of record. When two devices edit the same group, the later edit
 * replaces the whole group. For example, an amount never ends up with the currency of another edit.
 *
 * TypeScript reports an error for a new field until it has a group here, which is usually its own name.
 */
export const FIELD_GROUPS = {
  transaction: {
    amount: 'amount',
    currency: 'amount',
    // The members' shares have their own group, because users can edit them without changing the amount.
    splitFor: 'shares',
    budgets: 'shares',
    type: 'category',
    category: 'category',
    recipient: 'recipient',
    description: 'description',
    date: 'date',
    // Tags are not listed, because each tag is a separate field such as "tag food".
  } satisfies Record<Exclude<InputField<'TransactionInput'>, LedgerField | 'tags'>, string>,
  user: {
    language: 'language',
    name: 'name',
    profile_pic: 'profile_pic',
    latestActiveAccountProfileId: 'latestActiveAccountProfileId',
  } satisfies Record<'language' | Exclude<InputField<'ProfileInput'>, ReadOnlyUserField>, string>,
  /** The notification settings of an account. Their record id is the id of the account. */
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
   * The budget jars of a profile. Their record id is the id of the profile. Each value of a jar is a separate
   * field, such as "play threshold". The percentages of all jars are a single field, because separate edits
   * might not add up to 100.
   */
  jars: {},
}

export type EditableRecordKind = keyof typeof FIELD_GROUPS

/** The kind of a record and its id on the server, separated by a slash. */
export type RecordKey = `${EditableRecordKind}/${string}`

/** Returns the group of a field. A field without an entry, such as a tag, is its own group. */
export function getFieldGroup(kind: EditableRecordKind, field: string): string {
  const groups: Record<string, string> = FIELD_GROUPS[kind]
  return groups[field] ?? field
}

export const getRecordKind = (recordKey: RecordKey) => recordKey.split('/')[0] as EditableRecordKind
