import type { ResultOf } from '@/core/server/graphql'
import type { PinnedPage, PinnedScreen } from '@/core/types/pinnedPage'
import { parseStringToJson } from '@/core/utils/json'
import type { GET_PIN_PAGES } from './documents'
import type { NewPin } from './pinsOnDevice'

type ServerPin = NonNullable<NonNullable<ResultOf<typeof GET_PIN_PAGES>['getPinpages']>[number]>

/** A pin as the server answers it; the parameters of its screen travel as JSON text. */
export function toPinnedPage({ screen, ...pin }: ServerPin): PinnedPage {
  const params = parseStringToJson(screen?.params ?? '') as PinnedScreen['params'] | null
  return {
    ...(pin as Omit<PinnedPage, 'screen'>),
    screen: { name: screen?.name ?? '', path: screen?.path, params: params ?? {} },
  }
}

const toTime = (date?: string | number | Date | null) =>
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
