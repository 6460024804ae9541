/*
 * Keeps the pins of users without a paid role in the database on the device. Writes go through
 * `changePins`, while reading turns stored records into the same `PinnedPage` shape that server
 * pins have, so screens can treat both alike. New pins belong to the profile that is selected when
 * they are written, and `getPinsUnpaidUser` later filters by that profile id.
 */
import { PinPagesCollection } from '@/core/database/collections/PinPagesCollection'
import type { Database } from '@/core/database/Database'
import type { RecordOf } from '@/core/database/schema'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import type { PinnedPage, PinnedSort } from '@/core/types/pinnedPage'
import { removeAccents } from '@/core/utils/text'
import { tryWriteRecords } from '@/data/shared/tryWriteRecords'

/**
 * The part of a pin that a user can choose. The server functions take this type too, so a new
 * field here also reaches `toServerPin`.
 */
export type NewPin = Pick<
  PinnedPage,
  'screen' | 'title' | 'iconName' | 'color' | 'filters' | 'sort'
>

/**
 * Copies a record into plain data: dates become ISO strings and the codes a new array. A stored
 * sort order without a `type` means that the pin has none, and becomes null. The two extra titles
 * are left out.
 */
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

/**
 * Keeps the three stored titles in step. A custom pin has a single wording, so both language
 * fields get the same text without accents.
 */
const createTitles = (title: string) => ({
  title,
  titleEN: removeAccents(title),
  titleVI: removeAccents(title),
})

const { TRANSACTION_CRUD, TRANSACTION_CRUD_INCOME, TUTORIAL } = MAIN_BOTTOM_TAB_ROUTE
/**
 * Typed as plain strings so that `includes` accepts any screen name. Default pins for other
 * screens stay stored but are not listed.
 */
const shownDefaultScreens: readonly string[] = [TRANSACTION_CRUD, TRANSACTION_CRUD_INCOME, TUTORIAL]

/**
 * Returns the pins of a profile on the device, oldest first. The title of a default pin is stored as a translation key,
 * and is translated here.
 */
export const getPinsUnpaidUser = (
  storedPins: readonly RecordOf<typeof PinPagesCollection>[],
  profileId: string,
  translate: (key: string) => string,
): PinnedPage[] =>
  storedPins
    .filter(({ accountProfileId }) => accountProfileId === profileId)
    .filter(({ type, screen }) => type === 'CUSTOM' || shownDefaultScreens.includes(screen.name))
    .map(toPinnedPage)
    .map((pin) => (pin.type === 'DEFAULT' ? { ...pin, title: translate(pin.title) } : pin))

/**
 * Runs a change through `tryWriteRecords` and labels it for error reports, for example
 * `usePinPageAPI.createPinPageItem`.
 */
const changePins = (realm: Database, operation: string, run: () => void) =>
  tryWriteRecords(realm, `usePinPageAPI.${operation}`, run)

export const createPinPageItem = (realm: Database, { title, ...pin }: NewPin) =>
  changePins(realm, 'createPinPageItem', () => {
    // The type `CUSTOM` keeps the pin visible whatever screen it opens, and keeps its title from
    // being treated as a translation key.
    realm.create(
      PinPagesCollection,
      PinPagesCollection.generate({
        ...pin,
        ...createTitles(title),
        sort: pin.sort ?? undefined,
        type: 'CUSTOM',
        accountProfileId: getSelectedProfileId(),
      }),
    )
  })

export const updatePinPageRealmItem = (
  realm: Database,
  pinId: string,
  { title, ...changes }: Partial<NewPin>,
) =>
  changePins(realm, 'updatePinPageRealmItem', () => {
    // Without a new title, the spread adds nothing and all three stored titles stay. With one, all
    // three are replaced together.
    realm.update(PinPagesCollection, pinId, {
      ...changes,
      ...(title !== undefined && createTitles(title)),
      sort: changes.sort ?? undefined,
      isNew: true,
    })
  })

export const deletePinPageRealmItem = (realm: Database, pinId: string) =>
  changePins(realm, 'deletePinPageRealmItem', () => realm.delete(PinPagesCollection, pinId))
