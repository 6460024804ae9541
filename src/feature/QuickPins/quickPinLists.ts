import type { PinTile } from '@/core/types/pinnedPage'

export type PinListType = 'QUICK' | 'DEFAULT' | 'ADDITIONAL'

/** The pins of a profile, by the list that they are in. */
export type QuickPinLists = Readonly<Record<PinListType, readonly PinTile[]>>

/**
 * Moves a pin out of a list. A quick pin returns to its original list. Any other pin becomes a
 * quick pin.
 */
export interface PinMove {
  pin: PinTile
  from: PinListType
}

interface QuickPinChange {
  id: string
  type: 'removed' | 'added'
}

const MIN_QUICK_PINS = 2
export const MAX_QUICK_PINS = 4

const hasId = (id: string) => (pin: PinTile) => pin._id === id

const removeDuplicates = (pins: readonly PinTile[]) =>
  pins.filter((pin, index) => pins.findIndex(hasId(pin._id)) === index)

interface ServerLists {
  quickPins: readonly PinTile[]
  defaultPins: readonly PinTile[]
  additionalPins: readonly PinTile[]
}

/** Converts the server's lists. Only four quick pins are used, even if the server has more. */
export const toQuickPinLists = (lists: ServerLists): QuickPinLists => ({
  QUICK: removeDuplicates(lists.quickPins).slice(0, MAX_QUICK_PINS),
  DEFAULT: removeDuplicates(lists.defaultPins),
  ADDITIONAL: removeDuplicates(lists.additionalPins),
})

/**
 * Returns the minimum or maximum number of quick pins if it prevents moving a pin out of the list.
 */
export function findReachedQuickPinLimit({ QUICK }: QuickPinLists, from: PinListType) {
  if (from === 'QUICK') return QUICK.length <= MIN_QUICK_PINS ? MIN_QUICK_PINS : undefined
  return QUICK.length >= MAX_QUICK_PINS ? MAX_QUICK_PINS : undefined
}

/** Returns the lists after a move, or the same lists if the move is not possible. */
export function movePin(lists: QuickPinLists, { pin, from }: PinMove): QuickPinLists {
  if (findReachedQuickPinLimit(lists, from) || !lists[from].some(hasId(pin._id))) return lists
  const originalList = pin.type === 'DEFAULT' ? 'DEFAULT' : 'ADDITIONAL'
  const to = from === 'QUICK' ? originalList : 'QUICK'
  return {
    ...lists,
    [from]: lists[from].filter(({ _id }) => _id !== pin._id),
    [to]: [...lists[to], pin],
  }
}

/** Compares the initial quick pins with the current ones. Removals come first, to make room. */
export const findQuickPinChanges = (
  initialIds: readonly string[],
  quickPins: readonly PinTile[],
): QuickPinChange[] => [
  ...initialIds
    .filter((id) => !quickPins.some(hasId(id)))
    .map((id) => ({ id, type: 'removed' as const })),
  ...quickPins
    .filter(({ _id }) => !initialIds.includes(_id))
    .map(({ _id }) => ({ id: _id, type: 'added' as const })),
]
