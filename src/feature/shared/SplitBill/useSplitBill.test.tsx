/*
 * Runs `useSplitBill` together with the real calculation of shares. `open` plays the part of the
 * form: it keeps members, error and footer status in React state, so each change returns to the
 * hook on the next render. The tests then type keys, press checkboxes and compare the resulting
 * shares. One test passes mock setters instead, and looks only at what the hook hands over.
 */
import { act, renderHook } from '@testing-library/react-native'
import { useState } from 'react'
import TranslateService from '@/core/translation/TranslateService'
import { createEvenSplit, type SplitMember } from '@/data/transaction/splitMembers'
import { useSplitBill } from './useSplitBill'

/**
 * Three members, so that 10 does not divide evenly.
 */
const profileMembers = ['an', 'binh', 'chi'].map((userId) => ({ userId, userProfileName: userId }))

async function open(amount = 10) {
  // The expected error message is English.
  TranslateService.apply('en')
  const { result } = await renderHook(() => {
    const [members, setMembers] = useState<readonly SplitMember[]>(() =>
      createEvenSplit(profileMembers, 'an', amount),
    )
    const [error, setErrorText] = useState('')
    const [footer, setFooterButtonStatus] = useState('SHOW')
    const bill = { members, setMembers, setErrorText, setFooterButtonStatus }
    return { ...useSplitBill({ ...bill, amount: String(amount) }), members, error, footer }
  })
  // Read the result afresh each time, because handlers from an earlier render still see the old
  // members.
  const getResult = () => result.current
  return {
    split: getResult,
    shares: () => getResult().members.map(({ amount }) => amount),
    do: (action: (bill: ReturnType<typeof getResult>) => void) =>
      act(async () => action(getResult())),
    // Focusing comes first, and also applies a share typed before. An empty `keys` only focuses
    // the field.
    async type(index: number, keys: string) {
      await act(async () => getResult().onFocus(index))
      // Type all keys before the next render, as on a slow phone.
      await act(async () => [...keys].forEach(getResult().typeNumericKeyboard))
    },
  }
}

test('keeps a typed share when the user edits the next one', async () => {
  const bill = await open()
  await bill.type(0, '5')
  // There is no space for a third decimal.
  expect(bill.split()).toMatchObject({ typedShare: '3.33', footer: 'HIDE' })
  await bill.type(0, '⌫⌫⌫⌫5')
  // Moving on applies the 5 and splits the other 5 into 2.50 each. The new 1 is still only typed
  // text, so it is missing from the shares until "Done", which leaves 10 - 5 - 1 = 4.00 for the
  // last member.
  await bill.type(1, '⌫⌫⌫⌫1')
  expect(bill.shares()).toEqual(['5', '2.50', '2.50'])
  await bill.do(({ pressDoneOnNumericKeyboard }) => pressDoneOnNumericKeyboard())
  expect(bill.shares()).toEqual(['5', '1', '4.00'])
  expect(bill.split()).toMatchObject({ isVisibleCalc: false, footer: 'SHOW', error: '' })

  // All three shares are now typed, and 5 + 1 + 9 = 15 does not match 10. No share is left to take
  // up the difference.
  await bill.type(2, '⌫⌫9')
  await bill.do(({ pressDoneOnNumericKeyboard }) => pressDoneOnNumericKeyboard())
  expect(bill.split().error).toBe('Incorrect amount')
  await bill.do(({ onPressCheckBox }) => onPressCheckBox(0)())
  expect(bill.split()).toMatchObject({ error: '', isDeselect: false })
})

test('offers to select all members when the user returns to a bill', async () => {
  const members = createEvenSplit(profileMembers, 'an', 10).map((member) => ({
    ...member,
    isSelected: !member.isYou,
  }))
  // These mocks store nothing, so the hook keeps seeing the first member as excluded. `isResumed`
  // makes it check the real selection; without it, the link would deselect everyone.
  const [setMembers, setErrorText, setFooterButtonStatus] = [jest.fn(), jest.fn(), jest.fn()]
  const { result } = await renderHook(() =>
    useSplitBill({
      ...{ members, setMembers, setErrorText, setFooterButtonStatus },
      amount: '10',
      isResumed: true,
    }),
  )
  await act(async () => result.current.onSelectAll())
  expect(setMembers.mock.lastCall?.[0]).toMatchObject(
    profileMembers.map(() => ({ isSelected: true })),
  )
})

test('appends digits to a share without decimals', async () => {
  const bill = await open(15)
  // The share of 5.00 is edited as "5", so two zeros make 500. Deleting every digit later leaves
  // "0", not an empty text.
  await bill.type(2, '00')
  expect(bill.split().typedShare).toBe('500')
  await bill.type(2, '⌫⌫⌫')
  expect(bill.split().typedShare).toBe('0')
})

test('recalculates a share that the user selected but did not change', async () => {
  const bill = await open()
  // Selecting the field alone must not fix the 3.33. Once the second member pays 5, the first is
  // recalculated to 2.50.
  await bill.type(0, '')
  await bill.type(1, '⌫⌫⌫⌫5')
  await bill.do(({ pressDoneOnNumericKeyboard }) => pressDoneOnNumericKeyboard())
  expect(bill.shares()).toEqual(['2.50', '5', '2.50'])
})

test('closes the keypad when the member is excluded from the bill', async () => {
  const bill = await open()
  await bill.type(1, '⌫')
  // Excluding the member drops the half-typed share, and the other two divide the 10.
  await bill.do(({ onPressCheckBox }) => onPressCheckBox(1)())
  expect(bill.split()).toMatchObject({ isVisibleCalc: false, footer: 'SHOW' })
  expect(bill.shares()).toEqual(['5.00', '0', '5.00'])
  // An excluded member's field cannot be opened.
  await bill.do(({ onFocus }) => onFocus(1))
  expect(bill.split().isVisibleCalc).toBe(false)

  // One member is still excluded, so the first press selects all and the last share takes the odd
  // cent. The second press deselects all, after which a single checked member pays the whole
  // 10.00.
  await bill.do(({ onSelectAll }) => onSelectAll())
  expect(bill.shares()).toEqual(['3.33', '3.33', '3.34'])
  await bill.do(({ onSelectAll }) => onSelectAll())
  await bill.do(({ onPressCheckBox }) => onPressCheckBox(1)())
  expect(bill.shares()).toEqual(['0', '10.00', '0'])
})
