import { client } from '@/core/server/client'
import { deepEqual } from '@/core/utils/deepEqual'
import { createOnce } from '@/data/shared/createOnce'
import { CREATE_PIN_PAGE, GET_PIN_PAGES } from './documents'
import type { NewPin } from './pinsOnDevice'
import { toPinnedPages, toServerPin, toTime } from './serverPin'
import { updateServerPin } from './updateServerPin'

/** The page that a pin opens, in words that are the same for the same page. */
const pageOf = ({ screen, filters, sort }: NewPin) =>
  JSON.stringify([
    screen.name,
    screen.params ?? {},
    filters.map(({ type, codes, from, to }) => [type, codes, toTime(from), toTime(to)]),
    sort && [sort.type, sort.orderBy, sort.groupBy ?? null],
  ])

const lookOf = ({ title, iconName, color }: NewPin) => ({ title, iconName, color })

/** Pins a page in a profile of the server: once, and as it is wished for last. */
export function createServerPin(accountProfileId: string, pin: NewPin) {
  const page = pageOf(pin)
  const look = lookOf(pin)

  async function find(tried: readonly object[]) {
    const { getPinpages } = await client.request(GET_PIN_PAGES, { accountProfileId })
    const made = toPinnedPages(getPinpages).find(
      (found) => pageOf(found) === page && tried.some((sent) => deepEqual(sent, lookOf(found))),
    )
    if (made && !deepEqual(look, lookOf(made))) {
      await updateServerPin({ _id: made._id, changes: look, read: made })
    }
    return made?._id
  }

  return createOnce({
    key: `pin/new ${accountProfileId} ${page}`,
    given: look,
    find,
    async create(extensions) {
      const pinpage = { ...toServerPin(pin), accountProfileId }
      const answer = await client.request(CREATE_PIN_PAGE, { pinpage }, extensions)
      return answer.createPinpage?._id ?? undefined
    },
  })
}
