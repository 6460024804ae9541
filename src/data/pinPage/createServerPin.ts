import { client } from '@/core/server/client'
import { deepEqual } from '@/core/utils/deepEqual'
import { createRecordOnce } from '@/data/shared/createRecordOnce'
import { CREATE_PIN_PAGE, GET_PIN_PAGES } from './documents'
import type { NewPin } from './pinsOnDevice'
import { toServerPin, toTimestampOrNull, toVisiblePinnedPages } from './serverPin'
import { updateServerPin } from './updateServerPin'

/**
 * Returns a key for the screen, filters and sort order that a pin opens. Two pins with the same key open the same list.
 */
const createPageKey = ({ screen, filters, sort }: NewPin) =>
  JSON.stringify([
    screen.name,
    screen.params ?? {},
    filters.map(({ type, codes, from, to }) => [
      type,
      codes,
      toTimestampOrNull(from),
      toTimestampOrNull(to),
    ]),
    sort && [sort.type, sort.orderBy, sort.groupBy ?? null],
  ])

const getAppearance = ({ title, iconName, color }: NewPin) => ({ title, iconName, color })

/**
 * Creates a pin on the server and returns its id. If an earlier attempt has already created it, only updates its title,
 * icon and colour.
 */
export function createServerPin(accountProfileId: string, newPin: NewPin) {
  const pageKey = createPageKey(newPin)
  const appearance = getAppearance(newPin)

  async function find(attempts: readonly object[]) {
    const { getPinpages } = await client.request(GET_PIN_PAGES, { accountProfileId })
    const existing = toVisiblePinnedPages(getPinpages).find(
      (found) =>
        createPageKey(found) === pageKey &&
        attempts.some((sent) => deepEqual(sent, getAppearance(found))),
    )
    if (existing && !deepEqual(appearance, getAppearance(existing))) {
      await updateServerPin({ _id: existing._id, changes: appearance, read: existing })
    }
    return existing?._id
  }

  return createRecordOnce({
    key: `pin/new ${accountProfileId} ${pageKey}`,
    identifyingFields: appearance,
    find,
    async create(extensions) {
      const pinpage = { ...toServerPin(newPin), accountProfileId }
      const answer = await client.request(CREATE_PIN_PAGE, { pinpage }, extensions)
      return answer.createPinpage?._id ?? undefined
    },
  })
}
