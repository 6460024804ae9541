import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { BottomSheetProvider } from '@/components/BottomSheetProvider/BottomSheetProvider'
import { BottomSheetProviderService } from '@/components/overlays/references'
import TranslateService from '@/core/translation/TranslateService'
import type { TransactionFieldEdit } from '@/core/types/editedField'
import { Providers } from '@/test/Providers'
import { TransactionStep } from './TransactionStep'

const noPanel = () => null
const panels = {
  filter: noPanel,
  transactionStep: TransactionStep,
  addExchangeRateCurrencies: noPanel,
}

const press = (name: string) => fireEvent.press(screen.getByLabelText(name))
const typeNote = (text: string) => fireEvent.changeText(screen.getByLabelText('Note'), text)
const typeTag = (text: string) => fireEvent.changeText(screen.getByLabelText('Add Tag'), text)

const category: TransactionFieldEdit = { category: 'play' }
const noNote: TransactionFieldEdit = { description: '', isChangeDescription: true }
const tags: TransactionFieldEdit = { tagsAdded: ['lunch'], isIncome: false, isSendMoney: false }
const note: TransactionFieldEdit = { ...noNote, description: 'Coffee' }

test.each<[string, TransactionFieldEdit, () => Promise<unknown>, unknown[]]>([
  ['no category that stays the same', category, () => press('Play'), []],
  ['another category', category, () => press('Give'), ['give']],
  ['a new note', noNote, () => typeNote('Coffee'), ['Coffee']],
  ['no note when none is written', noNote, async () => {}, []],
  ['a note that was emptied', note, () => typeNote(''), ['']],
  ['a tag that was typed and not confirmed', tags, () => typeTag('Work'), [['lunch', 'work']]],
  ['no tag that cannot be one', tags, () => typeTag('#work'), []],
])('returns %s', async (_, params, change, results) => {
  TranslateService.apply('en')
  const onChangeOptions = jest.fn()
  await render(<BottomSheetProvider panels={panels} />, { wrapper: Providers })
  await act(async () =>
    BottomSheetProviderService.show({ type: 'transactionStep', params, onChangeOptions }),
  )
  await change()
  await press('Done')
  expect(onChangeOptions.mock.calls.flat()).toEqual(results)
})
