import { HOME_STACK } from '@/core/navigation/routes'
import { castToRecord } from '@/core/server/castToRecord'
import type { ResultOf } from '@/core/server/graphql'
import type { PinnedPage, PinnedScreen } from '@/core/types/pinnedPage'
import { parseStringToJson } from '@/core/utils/json'
import type { DASHBOARD_QUICK_PINS } from './documents'
import type { NewPin } from './pinsOnDevice'

type QuickPins = ResultOf<typeof DASHBOARD_QUICK_PINS>['homePagePinPages']
type ServerPin = NonNullable<NonNullable<NonNullable<QuickPins>['quickPins']>[number]>

/** Fields that no screen needs of a pin on the server. */
type UnusedField = 'accountProfileId' | 'isNew' | 'isQuickPin' | 'createdAt' | 'modifiedAt'

/** Converts a pin from the server, which stores the parameters of the screen as JSON. */
function toPinnedPage({ screen, ...pin }: ServerPin): PinnedPage {
  const params = parseStringToJson(screen?.params ?? '') as PinnedScreen['params'] | null
  return {
    ...castToRecord<Omit<PinnedPage, 'screen' | UnusedField>>(pin),
    screen: { name: screen?.name ?? '', path: screen?.path, params: params ?? {} },
  }
}

/**
 * Whether lists show a pin. The tab bar already leads to the history and the reports, so their default pins are
 * hidden.
 */
export const isPinVisible = ({ type, screen }: Pick<PinnedPage, 'type' | 'screen'>) =>
  type !== 'DEFAULT' ||
  (screen.name !== HOME_STACK.TRANSACTION_HISTORY && screen.name !== HOME_STACK.REPORT)

export const toPinnedPages = (pins?: readonly (ServerPin | null)[] | null) =>
  (pins ?? []).flatMap((pin) => (pin ? toPinnedPage(pin) : [])).filter(isPinVisible)

export const toPinTimestamp = (date?: string | number | Date | null) =>
  date === undefined || date === null ? null : new Date(date).getTime()

/** Converts the fields of a new or edited pin to the server's format. */
export const toServerPin = ({ screen, filters, ...changes }: Partial<NewPin>) => ({
  ...changes,
  ...(screen && { screen: { ...screen, params: JSON.stringify(screen.params ?? {}) } }),
  ...(filters && {
    filters: filters.map(({ type, codes, from, to }) => ({
      type,
      codes,
      from: toPinTimestamp(from),
      to: toPinTimestamp(to),
    })),
  }),
  isNew: true,
})
