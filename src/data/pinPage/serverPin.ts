import { HOME_STACK } from '@/core/navigation/routes'
import type { ResultOf } from '@/core/server/graphql'
import { toRecord } from '@/core/server/toRecord'
import type { PinnedPage, PinnedScreen } from '@/core/types/pinnedPage'
import { parseStringToJson } from '@/core/utils/json'
import type { DASHBOARD_QUICK_PINS } from './documents'
import type { NewPin } from './pinsOnDevice'

type QuickPins = ResultOf<typeof DASHBOARD_QUICK_PINS>['homePagePinPages']
type ServerPin = NonNullable<NonNullable<NonNullable<QuickPins>['quickPins']>[number]>

/** What no screen shows of a pin from the server. */
type NotAnswered = 'accountProfileId' | 'isNew' | 'isQuickPin' | 'createdAt' | 'modifiedAt'

/** A pin as the server answers it; the parameters of its screen travel as JSON text. */
function toPinnedPage({ screen, ...pin }: ServerPin): PinnedPage {
  const params = parseStringToJson(screen?.params ?? '') as PinnedScreen['params'] | null
  return {
    ...toRecord<Omit<PinnedPage, 'screen' | NotAnswered>>(pin),
    screen: { name: screen?.name ?? '', path: screen?.path, params: params ?? {} },
  }
}

/** The tab bar leads to two of the server's own already. */
export const isListed = ({ type, screen }: Pick<PinnedPage, 'type' | 'screen'>) =>
  type !== 'DEFAULT' ||
  (screen.name !== HOME_STACK.TRANSACTION_HISTORY && screen.name !== HOME_STACK.REPORT)

export const toPinnedPages = (pins?: readonly (ServerPin | null)[] | null) =>
  (pins ?? []).flatMap((pin) => (pin ? toPinnedPage(pin) : [])).filter(isListed)

export const toTime = (date?: string | number | Date | null) =>
  date === undefined || date === null ? null : new Date(date).getTime()

/** What changes in a pin, in the form in which the server takes it. */
export const toServerPin = ({ screen, filters, ...changes }: Partial<NewPin>) => ({
  ...changes,
  ...(screen && { screen: { ...screen, params: JSON.stringify(screen.params ?? {}) } }),
  ...(filters && {
    filters: filters.map(({ type, codes, from, to }) => ({
      type,
      codes,
      from: toTime(from),
      to: toTime(to),
    })),
  }),
  isNew: true,
})
