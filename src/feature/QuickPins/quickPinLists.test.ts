/*
 * Checks the pure list functions with pins whose ids are single letters, so that a whole list can
 * be compared as a short string. The table covers single moves and the limits, and the last test
 * covers the changes that are sent to the server.
 */
import type { PinTile } from '@/core/types/pinnedPage'
import {
  findQuickPinChanges,
  movePin,
  type PinListType,
  type QuickPinLists,
  toQuickPinLists,
} from './quickPinLists'

const createPin = (_id: string, type: PinTile['type'] = 'CUSTOM'): PinTile => ({
  _id,
  type,
  title: _id,
  iconName: 'star',
  color: 'ACCENT1',
  screen: { name: 'REPORT' },
})
const joinIds = (pins: readonly PinTile[]) => pins.map(({ _id }) => _id).join('')

/**
 * The pin y is passed twice on purpose: the expected lists contain it once, which proves that
 * duplicates are removed.
 */
const createLists = (quick: string) =>
  toQuickPinLists({
    quickPins: [...quick].map((id) => createPin(id)),
    defaultPins: [createPin('x', 'DEFAULT')],
    additionalPins: [createPin('y'), createPin('y')],
  })

/**
 * An unknown id still produces a pin, so the case `gone` reaches `movePin` and shows that the
 * lists stay unchanged.
 */
function move(lists: QuickPinLists, id: string, from: PinListType) {
  const found = lists[from].find(({ _id }) => _id === id)
  return movePin(lists, { pin: found ?? createPin(id), from })
}
const getIds = ({ QUICK, DEFAULT, ADDITIONAL }: QuickPinLists) =>
  [QUICK, DEFAULT, ADDITIONAL].map(joinIds)

test.each<[string, string, PinListType, string[]]>([
  ['abc', 'a', 'QUICK', ['bc', 'x', 'ya']],
  ['abc', 'x', 'DEFAULT', ['abcx', '', 'y']],
  ['abc', 'y', 'ADDITIONAL', ['abcy', 'x', '']],
  ['ab', 'a', 'QUICK', ['ab', 'x', 'y']],
  ['abcd', 'x', 'DEFAULT', ['abcd', 'x', 'y']],
  ['abc', 'gone', 'QUICK', ['abc', 'x', 'y']],
])('with the quick pins %s, moving %s out of %s gives %j', (quick, id, from, expected) => {
  expect(getIds(move(createLists(quick), id, from))).toEqual(expected)
})

test('reports no change for a pin that was moved back, and removes pins before it adds others', () => {
  const lists = createLists('abc')
  const back = move(move(lists, 'x', 'DEFAULT'), 'x', 'QUICK')
  expect(getIds(back)).toEqual(['abc', 'x', 'y'])
  expect(findQuickPinChanges([['a', 'b', 'c']], back.QUICK)).toEqual([])

  // Five quick pins are cut to abcd. Removing a and adding y gives bcdy, so the surplus e is
  // reported as removed too.
  const { QUICK } = move(move(createLists('abcde'), 'a', 'QUICK'), 'y', 'ADDITIONAL')
  expect(findQuickPinChanges([[...'abcde']], QUICK)).toEqual([
    { id: 'a', type: 'removed' },
    { id: 'e', type: 'removed' },
    { id: 'y', type: 'added' },
  ])
})
