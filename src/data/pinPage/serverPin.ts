import { HOME_STACK } from '@/core/navigation/routes'
import { castToRecord } from '@/core/server/castToRecord'
import type { ResultOf } from '@/core/server/graphql'
import type { PinnedPage, PinnedScreen } from '@/core/types/pinnedPage'
import { parseStringToJson } from '@/core/utils/json'
import type { DASHBOARD_QUICK_PINS } from './documents'
import type { NewPin } from './pinsOnDevice'

type QuickPins = ResultOf<typeof DASHBOARD_QUICK_PINS>['homePagePinPages']
type ServerPin = NonNullable<NonNullable<NonNullable<QuickPins>['quickPins']>[number]>

/** Fields of stored pins that the app does not request from the server. */
type UnusedField = 'accountProfileId' | 'isNew' | 'isQuickPin' | 'createdAt' | 'modifiedAt'

/** Converts a pin from the server, and parses the parameters of its screen, which are sent as JSON. */
function toPinnedPage({ screen, ...pin }: ServerPin): PinnedPage {
  const params = parseStringToJson(screen?.params ?? '') as PinnedScreen['params'] | null
  return {
    ...castToRecord<Omit<PinnedPage, 'screen' | UnusedField>>(pin),
    screen: { name: screen?.name ?? '', path: screen?.path, params: params ?? {} },
  }
}

/**
 * Whether lists show this pin. They hide the default pins for the history and the reports, because the tab bar already
 * leads to these screens.
 */
export const isPinVisible = ({ type, screen }: Pick<PinnedPage, 'type' | 'screen'>) =>
  type !== 'DEFAULT' ||
  (screen.name !== HOME_STACK.TRANSACTION_HISTORY && screen.name !== HOME_STACK.REPORT)

export const toVisiblePinnedPages = (serverPins?: readonly (ServerPin | null)[] | null) =>
  (serverPins ?? []).flatMap((pin) => (pin ? toPinnedPage(pin) : [])).filter(isPinVisible)

export const toTimestampOrNull = (date?: string | number | Date | null) =>
  date === undefined || date === null ? null : new Date(date).getTime()

/** Converts the fields of a new or edited pin to the server's format. */
export const toServerPin = ({ screen, filters, ...changes }: Partial<NewPin>) => ({
  ...changes,
  ...(screen && { screen: { ...screen, params: JSON.stringify(screen.params ?? {}) } }),
  ...(filters && {
    filters: filters.map(({ type, codes, from, to }) => ({
      type,
      codes,
      from: toTimestampOrNull(from),
      to: toTimestampOrNull(to),
    })),
  }),
  isNew: true,
})
