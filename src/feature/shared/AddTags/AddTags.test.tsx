/*
 * Plays one continuous session with the tag step: typing, searching, selecting, a rejected
 * duplicate and removal. Each stage starts from the tags and text left by the one before, so the
 * order of the steps matters.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { useState } from 'react'
import { trialUserId } from '@/core/constants'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { Providers } from '@/test/Providers'
import { AddTags } from './AddTags'

const onTypeTag = jest.fn()

/**
 * Holds the added tags as the parent form would. AddTags passes a function from old to new tags,
 * which a state setter accepts directly.
 */
function TestForm() {
  const [tags, setTags] = useState<readonly string[]>([])
  return <AddTags isIncome tagsAdded={tags} onAddTags={setTags} onTypeTag={onTypeTag} />
}

const getInput = () => screen.getByPlaceholderText('Add a tags')
const press = (name: string) => fireEvent.press(screen.getByLabelText(name))
/**
 * Collects every button in screen order, so added chips come before suggestions and a button that
 * is not a chip, such as "Clear", appears too.
 */
const getChipLabels = () =>
  screen.getAllByRole('button').map((chip) => chip.props.accessibilityLabel)

test('adds typed and suggested tags only once, and removes them', async () => {
  // The device's tags are loaded only once the store has a user id.
  store.dispatch(updateUserInfo({ _id: trialUserId }))
  TranslateService.apply('en')
  await render(<TestForm />, { wrapper: Providers })
  const suggestedTags = ['salary', 'bonus', 'comission', 'deposit interest', 'other income']
  await waitFor(() => expect(getChipLabels()).toEqual(suggestedTags))

  // Formatting lowercases the text and reduces the double space to one, giving "freelance work".
  await fireEvent.changeText(getInput(), 'Freelance  Work')
  await fireEvent(getInput(), 'submitEditing')
  expect(getInput()).toHaveProp('value', '')
  await fireEvent.changeText(getInput(), 'ON')
  const matchingTags = ['Remove freelance work', 'bonus', 'comission']
  // "ON" is found in "bonus" and "comission" regardless of case. The search starts 300 ms after
  // the typing, hence the wait.
  await waitFor(() => expect(getChipLabels()).toEqual(matchingTags))
  expect(onTypeTag).toHaveBeenLastCalledWith('ON')
  await press('bonus')
  expect(getChipLabels()).toEqual(['Remove freelance work', 'Remove bonus', 'comission'])
  // The text was a search, not a new tag.
  expect(onTypeTag).toHaveBeenLastCalledWith('')

  await fireEvent.changeText(getInput(), 'BONUS')
  await fireEvent(getInput(), 'submitEditing')
  expect(screen.getByText('This tag has been existed')).toBeOnTheScreen()
  // While other tags remain, the current suggestions are only filtered, so the removed tag does
  // not come back as one. Removing the last tag below restores the full list.
  await press('Remove freelance work')
  expect(getChipLabels()).toEqual(['Clear', 'Remove bonus', 'comission'])
  await press('Remove bonus')
  expect(getChipLabels()).toEqual(['Clear', ...suggestedTags])
})
