import type { ColorKey } from '@/core/constants/colors'
import {
  bool,
  date,
  dictionary,
  list,
  objectId,
  optional,
  text,
  withDefault,
} from '@/core/database/fields'
import { ObjectId } from '@/core/database/objectId'
import { defineSchema, type GivenOf } from '@/core/database/schema'
import type { PinnedPage, PinnedSort } from '@/core/types/pinnedPage'
import type { TransactionFilterType } from '@/core/types/transaction'

export const ScreenPinPageSchema = defineSchema('pin_page_screen', {
  name: text(),
  path: optional(text()),
  params: withDefault(dictionary(), {}),
})

export const FilterPinPageSchema = defineSchema('pin_page_filter', {
  type: text<TransactionFilterType>(),
  codes: list(text()),
  from: optional(date()),
  to: optional(date()),
})

const schema = defineSchema('pin_pages', {
  _id: objectId(),
  accountProfileId: text(),
  screen: ScreenPinPageSchema,
  type: text<PinnedPage['type']>(),
  title: text(),
  titleVI: text(),
  titleEN: text(),
  iconName: text(),
  color: text<ColorKey>(),
  filters: list(FilterPinPageSchema),
  /** Empty for default pins. */
  sort: withDefault(dictionary<Partial<PinnedSort>>(), {}),
  createdAt: optional(date()),
  modifiedAt: optional(date()),
  isNew: withDefault(bool(), true),
})

export const PinPagesCollection = {
  schema,
  generate(input: Omit<GivenOf<typeof schema>, '_id' | 'createdAt' | 'modifiedAt'>) {
    const now = new Date()
    return { ...input, _id: ObjectId.create(), createdAt: now, modifiedAt: now }
  },
}
