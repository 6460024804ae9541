/*
 * Opens the edit panel through the bottom sheet service, makes one change, presses "Done" and
 * compares what the caller receives. The table covers the category, note and tag panels, including
 * the cases in which nothing may be returned.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { BottomSheetProvider } from '@/components/BottomSheetProvider/BottomSheetProvider'
import { BottomSheetProviderService } from '@/components/overlays/references'
import TranslateService from '@/core/translation/TranslateService'
import type { TransactionFieldEdit } from '@/core/types/editedField'
import { Providers } from '@/test/Providers'
import { TransactionStep } from './TransactionStep'

const noPanel = () => null
/**
 * The other panels are stubs, since only transactionStep is opened here.
 */
const panels = {
  filter: noPanel,
  transactionStep: TransactionStep,
  addExchangeRateCurrencies: noPanel,
}

const press = (name: string) => fireEvent.press(screen.getByLabelText(name))
const typeNote = (text: string) => fireEvent.changeText(screen.getByLabelText('Note'), text)
const typeTag = (text: string) => fireEvent.changeText(screen.getByLabelText('Add Tag'), text)

/**
 * The keys of these objects decide which panel opens. The two notes have none of the keys that
 * TransactionStep looks for, so they reach the note panel.
 */
const category: TransactionFieldEdit = { category: 'play' }
const noNote: TransactionFieldEdit = { description: '', isChangeDescription: true }
const tags: TransactionFieldEdit = { tagsAdded: ['lunch'], isIncome: false, isSendMoney: false }
const note: TransactionFieldEdit = { ...noNote, description: 'Coffee' }

// Each row holds a title, the field to edit, the user's change and the values expected by the
// callback. An empty list means that "Done" must not call it.
test.each<[string, TransactionFieldEdit, () => Promise<unknown>, unknown[]]>([
  ['nothing if the category stays the same', category, () => press('Play'), []],
  ['another category', category, () => press('Give'), ['give']],
  ['a new note', noNote, () => typeNote('Coffee'), ['Coffee']],
  ['nothing if no note is written', noNote, async () => {}, []],
  ['an empty note after the text was deleted', note, () => typeNote(''), ['']],
  ['a typed tag that was not confirmed', tags, () => typeTag('Work'), [['lunch', 'work']]],
  ['nothing for an invalid tag', tags, () => typeTag('#work'), []],
])('returns %s', async (_, params, change, results) => {
  TranslateService.apply('en')
  const onChangeOptions = jest.fn()
  await render(<BottomSheetProvider panels={panels} />, { wrapper: Providers })
  await act(async () =>
    BottomSheetProviderService.show({ type: 'transactionStep', params, onChangeOptions }),
  )
  await change()
  await press('Done')
  // Flattening removes only the list of arguments. No call gives [], a call with 'give' gives
  // ['give'], and a call with the tags lunch and work gives [['lunch', 'work']].
  expect(onChangeOptions.mock.calls.flat()).toEqual(results)
})
