import type { PinTile } from '@/core/types/pinnedPage'

export type PinListType = 'QUICK' | 'DEFAULT' | 'ADDITIONAL'

/**
 * A profile's pins: those on the home screen (quick), the default ones, and those added by users.
 */
export type QuickPinLists = Readonly<Record<PinListType, readonly PinTile[]>>

/**
 * A pin to move out of the list `from`. A quick pin returns to its original list, and any other pin
 * becomes a quick pin.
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

/** Converts the server's lists. Removes duplicates and surplus quick pins. */
export const toQuickPinLists = (lists: ServerLists): QuickPinLists => ({
  QUICK: removeDuplicates(lists.quickPins).slice(0, MAX_QUICK_PINS),
  DEFAULT: removeDuplicates(lists.defaultPins),
  ADDITIONAL: removeDuplicates(lists.additionalPins),
})

/**
 * Returns the limit that prevents a move: the minimum number of quick pins when removing one, or
 * the maximum when adding one.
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

/**
 * Returns the quick pins to remove and to add on the server, which may have any of the versions.
 * Removals come first, to stay within the maximum.
 */
export const findQuickPinChanges = (
  versions: readonly (readonly string[])[],
  quickPins: readonly PinTile[],
): QuickPinChange[] => [
  ...[...new Set(versions.flat())]
    .filter((id) => !quickPins.some(hasId(id)))
    .map((id) => ({ id, type: 'removed' as const })),
  ...quickPins
    .filter(({ _id }) => !versions.every((ids) => ids.includes(_id)))
    .map(({ _id }) => ({ id: _id, type: 'added' as const })),
]
