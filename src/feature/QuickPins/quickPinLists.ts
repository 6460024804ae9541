import type { PinTile } from '@/core/types/pinnedPage'

export type PinListType = 'QUICK' | 'DEFAULT' | 'ADDITIONAL'

/** Where each pin of a profile stands. */
export type QuickPinLists = Readonly<Record<PinListType, readonly PinTile[]>>

/** A pin leaves its list: the quick pins for where it came from, another one for the quick pins. */
export interface PinMove {
  pin: PinTile
  from: PinListType
}

interface QuickPinChange {
  id: string
  type: 'removed' | 'added'
}

const FEWEST = 2
export const MOST = 4

const withId = (id: string) => (pin: PinTile) => pin._id === id

const onlyOnce = (pins: readonly PinTile[]) =>
  pins.filter((pin, index) => pins.findIndex(withId(pin._id)) === index)

interface ServerLists {
  quickPins: readonly PinTile[]
  defaultPins: readonly PinTile[]
  additionalPins: readonly PinTile[]
}

/** There is room for four quick pins, however many the server has. */
export const toQuickPinLists = (lists: ServerLists): QuickPinLists => ({
  QUICK: onlyOnce(lists.quickPins).slice(0, MOST),
  DEFAULT: onlyOnce(lists.defaultPins),
  ADDITIONAL: onlyOnce(lists.additionalPins),
})

/** The number of quick pins that stands against taking a pin out of the given list. */
export function findLimit({ QUICK }: QuickPinLists, from: PinListType) {
  if (from === 'QUICK') return QUICK.length <= FEWEST ? FEWEST : undefined
  return QUICK.length >= MOST ? MOST : undefined
}

/** The same lists when the move is not possible. */
export function movePin(lists: QuickPinLists, { pin, from }: PinMove): QuickPinLists {
  if (findLimit(lists, from) || !lists[from].some(withId(pin._id))) return lists
  const home = pin.type === 'DEFAULT' ? 'DEFAULT' : 'ADDITIONAL'
  const to = from === 'QUICK' ? home : 'QUICK'
  return {
    ...lists,
    [from]: lists[from].filter(({ _id }) => _id !== pin._id),
    [to]: [...lists[to], pin],
  }
}

/** What makes the given quick pins of those with the initial ids: first room, then what needs it. */
export const findChanges = (
  initialIds: readonly string[],
  quickPins: readonly PinTile[],
): QuickPinChange[] => [
  ...initialIds
    .filter((id) => !quickPins.some(withId(id)))
    .map((id) => ({ id, type: 'removed' as const })),
  ...quickPins
    .filter(({ _id }) => !initialIds.includes(_id))
    .map(({ _id }) => ({ id: _id, type: 'added' as const })),
]
