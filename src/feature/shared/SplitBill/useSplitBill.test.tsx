import { act, renderHook } from '@testing-library/react-native'
import { useState } from 'react'
import TranslateService from '@/core/translation/TranslateService'
import { type SplitMember, splitAnew } from '@/data/transaction/splitMembers'
import { useSplitBill } from './useSplitBill'

const people = ['an', 'binh', 'chi'].map((userId) => ({ userId, userProfileName: userId }))

async function open(amount = 10) {
  TranslateService.apply('en')
  const { result } = await renderHook(() => {
    const [members, setMembers] = useState<readonly SplitMember[]>(() =>
      splitAnew(people, 'an', amount),
    )
    const [error, setErrorText] = useState('')
    const [footer, setFooterButtonStatus] = useState('SHOW')
    const form = { members, setMembers, setErrorText, setFooterButtonStatus }
    return { ...useSplitBill({ ...form, amount: String(amount) }), members, error, footer }
  })
  const split = () => result.current
  return {
    split,
    shares: () => split().members.map(({ amount }) => amount),
    do: (action: (form: ReturnType<typeof split>) => void) => act(async () => action(split())),
    async type(index: number, keys: string) {
      await act(async () => split().onFocus(index))
      // All at once, as a quick hand and a busy phone give them.
      await act(async () => [...keys].forEach(split().typeNumericKeyboard))
    },
  }
}

test('what was typed for one member stays when the next one is typed', async () => {
  const form = await open()
  await form.type(0, '5')
  // Behind its cents there is no room for a digit.
  expect(form.split()).toMatchObject({ typedShare: '3.33', footer: 'HIDE' })
  await form.type(0, '⌫⌫⌫⌫5')
  await form.type(1, '⌫⌫⌫⌫1')
  expect(form.shares()).toEqual(['5', '2.50', '2.50'])
  await form.do(({ pressDoneOnNumericKeyboard }) => pressDoneOnNumericKeyboard())
  expect(form.shares()).toEqual(['5', '1', '4.00'])
  expect(form.split()).toMatchObject({ isVisibleCalc: false, footer: 'SHOW', error: '' })

  await form.type(2, '⌫⌫9')
  await form.do(({ pressDoneOnNumericKeyboard }) => pressDoneOnNumericKeyboard())
  expect(form.split().error).toBe('Incorrect amount')
  await form.do(({ onPressCheckBox }) => onPressCheckBox(0)())
  expect(form.split()).toMatchObject({ error: '', isDeselect: false })
})

test('a bill that is shown again as somebody left it offers to choose all once more', async () => {
  const members = splitAnew(people, 'an', 10).map((member) => ({
    ...member,
    isSelected: !member.isYou,
  }))
  const [setMembers, setErrorText, setFooterButtonStatus] = [jest.fn(), jest.fn(), jest.fn()]
  const { result } = await renderHook(() =>
    useSplitBill({
      ...{ members, setMembers, setErrorText, setFooterButtonStatus },
      amount: '10',
      isResumed: true,
    }),
  )
  await act(async () => result.current.onSelectAll())
  expect(setMembers.mock.lastCall?.[0]).toMatchObject(people.map(() => ({ isSelected: true })))
})

test('a whole share is typed on from as it is shown', async () => {
  const form = await open(15)
  await form.type(2, '00')
  expect(form.split().typedShare).toBe('500')
  await form.type(2, '⌫⌫⌫')
  expect(form.split().typedShare).toBe('0')
})

test('a share that was only tapped stays open', async () => {
  const form = await open()
  await form.type(0, '')
  await form.type(1, '⌫⌫⌫⌫5')
  await form.do(({ pressDoneOnNumericKeyboard }) => pressDoneOnNumericKeyboard())
  expect(form.shares()).toEqual(['2.50', '5', '2.50'])
})

test('who is taken out of the bill is not typed for any longer', async () => {
  const form = await open()
  await form.type(1, '⌫')
  await form.do(({ onPressCheckBox }) => onPressCheckBox(1)())
  expect(form.split()).toMatchObject({ isVisibleCalc: false, footer: 'SHOW' })
  expect(form.shares()).toEqual(['5.00', '0', '5.00'])
  await form.do(({ onFocus }) => onFocus(1))
  expect(form.split().isVisibleCalc).toBe(false)

  await form.do(({ onSelectAll }) => onSelectAll())
  expect(form.shares()).toEqual(['3.33', '3.33', '3.34'])
  await form.do(({ onSelectAll }) => onSelectAll())
  await form.do(({ onPressCheckBox }) => onPressCheckBox(1)())
  expect(form.shares()).toEqual(['0', '10.00', '0'])
})
