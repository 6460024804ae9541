/*
 * Checks how a bill is divided into shares and how those shares react to typing, selecting and
 * deselecting. Most cases start from 10 split evenly between three members, pass the members
 * through one or more operations, and compare the resulting amounts as exact strings. No state is
 * shared, because each operation returns a new list that feeds the next call.
 */
import {
  applyTypedShare,
  deselectAll,
  findSplitError,
  type Share,
  selectAll,
  splitEvenly,
  toggleMember,
} from './splitBill'

const share = (amount: string, changes: Partial<Share> = {}): Share => ({
  amount,
  isSelected: true,
  isEdit: false,
  ...changes,
})

const amounts = (members: readonly Share[]) => members.map((member) => member.amount)

// For 0.05 between eight, rounding 5 / 8 up to 1 would use 7 hundredths before the last part, so
// the code rounds down to 0 and the last member takes all 5.
it.each([
  [10, 3, ['3.33', '3.33', '3.34']],
  [10, 2, ['5', '5.00']],
  [800, 3, ['266.67', '266.67', '266.66']],
  [0.05, 8, ['0', '0', '0', '0', '0', '0', '0', '0.05']],
])('splits %d evenly between %i members', (amount, count, parts) => {
  expect(splitEvenly(amount, count)).toEqual(parts)
})

it('never produces an even split that cannot be saved', () => {
  for (const amount of [0.01, 0.05, 82, 99.99, 800, 100_000, 9_999_999_999.99]) {
    for (let count = 1; count <= 10; count++) {
      const members = selectAll(
        Array.from({ length: count }, () => share('0')),
        amount,
      )
      expect([amount, count, findSplitError(members, amount)]).toEqual([amount, count, undefined])
      expect(Math.min(...members.map((member) => Number(member.amount)))).toBeGreaterThanOrEqual(0)
    }
  }
})

const createEvenSplit = () => selectAll([share(''), share(''), share('')], 10)

it('splits the remainder between the members without a typed share', () => {
  expect(amounts(applyTypedShare(createEvenSplit(), 0, '5.', 10))).toEqual(['5', '2.50', '2.50'])

  // Typing 8 leaves 1.00 for each of the others. Typing 5 then makes 13, so the untyped share
  // drops to "0" and only the share typed last is marked.
  const tooMuch = applyTypedShare(applyTypedShare(createEvenSplit(), 0, '8', 10), 1, '5', 10)
  expect(amounts(tooMuch)).toEqual(['8', '5', '0'])
  expect(tooMuch.map((member) => member.isError)).toEqual([false, true, false])
  expect(applyTypedShare(tooMuch, 1, '2', 10).some((member) => member.isError)).toBe(false)
})

// Without the check for an unchanged share, the other two would become "25.00" each.
it('keeps the other shares when a share is confirmed without a change', () => {
  const recorded = [share('10'), share('20'), share('30')]
  expect(amounts(applyTypedShare(recorded, 0, '10', 60))).toEqual(['10', '20', '30'])
})

it('splits the bill again when a member is selected or deselected', () => {
  const withoutFirst = toggleMember(applyTypedShare(createEvenSplit(), 0, '8', 10), 0, 10)
  expect(amounts(withoutFirst)).toEqual(['0', '5.00', '5.00'])
  expect(amounts(toggleMember(withoutFirst, 0, 10))).toEqual(['3.33', '3.33', '3.34'])
  expect(amounts(toggleMember(deselectAll(createEvenSplit()), 2, 10))).toEqual(['0', '0', '10.00'])
})

it('returns the reason why a split cannot be saved', () => {
  expect(findSplitError([share('5', { isSelected: false })], 5)).toBe(
    'transactionCRUD.requireSelectMember',
  )
  expect(findSplitError([share('4.99')], 5)).toBe('transactionCRUD.requireTotalAmount')
})
