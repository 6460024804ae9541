import type { PinTile } from '@/core/types/pinnedPage'
import {
  findChanges,
  movePin,
  type PinListType,
  type QuickPinLists,
  toQuickPinLists,
} from './quickPinLists'

const pin = (_id: string, type: PinTile['type'] = 'CUSTOM'): PinTile => ({
  _id,
  type,
  title: _id,
  iconName: 'star',
  color: 'ACCENT1',
  screen: { name: 'REPORT' },
})
const idsOf = (pins: readonly PinTile[]) => pins.map(({ _id }) => _id).join('')

const load = (quick: string) =>
  toQuickPinLists({
    quickPins: [...quick].map((id) => pin(id)),
    defaultPins: [pin('x', 'DEFAULT')],
    additionalPins: [pin('y'), pin('y')],
  })

function move(lists: QuickPinLists, id: string, from: PinListType) {
  const found = lists[from].find(({ _id }) => _id === id)
  return movePin(lists, { pin: found ?? pin(id), from })
}
const show = ({ QUICK, DEFAULT, ADDITIONAL }: QuickPinLists) =>
  [QUICK, DEFAULT, ADDITIONAL].map(idsOf)

test.each<[string, string, PinListType, string[]]>([
  ['abc', 'a', 'QUICK', ['bc', 'x', 'ya']],
  ['abc', 'x', 'DEFAULT', ['abcx', '', 'y']],
  ['abc', 'y', 'ADDITIONAL', ['abcy', 'x', '']],
  ['ab', 'a', 'QUICK', ['ab', 'x', 'y']],
  ['abcd', 'x', 'DEFAULT', ['abcd', 'x', 'y']],
  ['abc', 'gone', 'QUICK', ['abc', 'x', 'y']],
])('of %s, %s leaves %s: %j', (quick, id, from, expected) => {
  expect(show(move(load(quick), id, from))).toEqual(expected)
})

test('a pin that comes home again has not changed; one that finds no place is taken out first', () => {
  const lists = load('abc')
  const back = move(move(lists, 'x', 'DEFAULT'), 'x', 'QUICK')
  expect(show(back)).toEqual(['abc', 'x', 'y'])
  expect(findChanges(['a', 'b', 'c'], back.QUICK)).toEqual([])

  const { QUICK } = move(move(load('abcde'), 'a', 'QUICK'), 'y', 'ADDITIONAL')
  expect(findChanges([...'abcde'], QUICK)).toEqual([
    { id: 'a', type: 'removed' },
    { id: 'e', type: 'removed' },
    { id: 'y', type: 'added' },
  ])
})
