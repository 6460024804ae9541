import { PinPagesCollection } from '@/core/database/collections/PinPagesCollection'
import type { Database } from '@/core/database/Database'
import type { RecordOf } from '@/core/database/schema'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import type { PinnedPage, PinnedSort } from '@/core/types/pinnedPage'
import { removeAccents } from '@/core/utils/text'
import { changeRecords } from '@/data/shared/changeRecords'

/** What somebody who pins a page chooses and what the page looked like. */
export type NewPin = Pick<
  PinnedPage,
  'screen' | 'title' | 'iconName' | 'color' | 'filters' | 'sort'
>

const toPinnedPage = ({
  titleEN,
  titleVI,
  sort,
  ...pin
}: RecordOf<typeof PinPagesCollection>): PinnedPage => ({
  ...pin,
  filters: pin.filters.map(({ type, codes, from, to }) => ({
    type,
    codes: [...codes],
    from: from?.toISOString(),
    to: to?.toISOString(),
  })),
  sort: 'type' in sort ? (sort as PinnedSort) : null,
  createdAt: pin.createdAt?.toISOString(),
  modifiedAt: pin.modifiedAt?.toISOString(),
})

const searchTitles = (title: string) => ({
  title,
  titleEN: removeAccents(title),
  titleVI: removeAccents(title),
})

const { TRANSACTION_CRUD, TRANSACTION_CRUD_INCOME, TUTORIAL } = MAIN_BOTTOM_TAB_ROUTE
const listedDefaults: readonly string[] = [TRANSACTION_CRUD, TRANSACTION_CRUD_INCOME, TUTORIAL]

/**
 * What the lists show of a profile's pins, oldest first. The titles of its default pins are stored as
 * keys, and read as texts.
 */
export const getPinsUnpaidUser = (
  records: readonly RecordOf<typeof PinPagesCollection>[],
  profileId: string,
  translate: (key: string) => string,
): PinnedPage[] =>
  records
    .filter(({ accountProfileId }) => accountProfileId === profileId)
    .filter(({ type, screen }) => type === 'CUSTOM' || listedDefaults.includes(screen.name))
    .map(toPinnedPage)
    .map((pin) => (pin.type === 'DEFAULT' ? { ...pin, title: translate(pin.title) } : pin))

const change = (realm: Database, operation: string, run: () => void) =>
  changeRecords(realm, `usePinPageAPI.${operation}`, run)

export const createPinPageItem = (realm: Database, { title, ...pin }: NewPin) =>
  change(realm, 'createPinPageItem', () => {
    realm.create(
      PinPagesCollection,
      PinPagesCollection.generate({
        ...pin,
        ...searchTitles(title),
        sort: pin.sort ?? undefined,
        type: 'CUSTOM',
        accountProfileId: selectedProfileId(),
      }),
    )
  })

export const updatePinPageRealmItem = (
  realm: Database,
  id: string,
  { title, ...changes }: Partial<NewPin>,
) =>
  change(realm, 'updatePinPageRealmItem', () => {
    realm.update(PinPagesCollection, id, {
      ...changes,
      ...(title !== undefined && searchTitles(title)),
      sort: changes.sort ?? undefined,
      isNew: true,
    })
  })

export const deletePinPageRealmItem = (realm: Database, id: string) =>
  change(realm, 'deletePinPageRealmItem', () => realm.delete(PinPagesCollection, id))
