/*
 * Defines how a pinned page is stored, with its screen as one nested record and its filters as a
 * list of them. `generate` adds the id and timestamps, while omitted fields that have a default
 * get it from the schema.
 */
import type { ColorKey } from '@/core/constants/colors'
import {
  booleanField,
  dateField,
  dictionaryField,
  listField,
  objectIdField,
  optionalField,
  textField,
  withDefault,
} from '@/core/database/fields'
import { ObjectId } from '@/core/database/objectId'
import { defineSchema, type InputOf } from '@/core/database/schema'
import type { PinnedPage, PinnedSort } from '@/core/types/pinnedPage'
import type { TransactionFilterType } from '@/core/types/transaction'

/**
 * The default of `params` replaces undefined, not null: writing null throws, because the
 * dictionary field refuses it.
 */
export const ScreenPinPageSchema = defineSchema('pin_page_screen', {
  name: textField(),
  path: optionalField(textField()),
  params: withDefault(dictionaryField(), {}),
})

export const FilterPinPageSchema = defineSchema('pin_page_filter', {
  type: textField<TransactionFilterType>(),
  codes: listField(textField()),
  from: optionalField(dateField()),
  to: optionalField(dateField()),
})

/**
 * Defaults also apply when reading. A record that was stored without `isNew` is therefore read as
 * true, and one without `sort` gets an empty object.
 */
const schema = defineSchema('pin_pages', {
  _id: objectIdField(),
  accountProfileId: textField(),
  screen: ScreenPinPageSchema,
  type: textField<PinnedPage['type']>(),
  title: textField(),
  titleVI: textField(),
  titleEN: textField(),
  iconName: textField(),
  color: textField<ColorKey>(),
  filters: listField(FilterPinPageSchema),
  /** Empty for default pins. */
  sort: withDefault(dictionaryField<Partial<PinnedSort>>(), {}),
  createdAt: optionalField(dateField()),
  modifiedAt: optionalField(dateField()),
  isNew: withDefault(booleanField(), true),
})

export const PinPagesCollection = {
  schema,
  generate(input: Omit<InputOf<typeof schema>, '_id' | 'createdAt' | 'modifiedAt'>) {
    const now = new Date()
    // The generated fields follow the spread, so they win over fields of the same name in the
    // input.
    return { ...input, _id: ObjectId.create(), createdAt: now, modifiedAt: now }
  },
}
