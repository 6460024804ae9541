import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { useState } from 'react'
import { trialUserId } from '@/core/constants'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { Providers } from '@/test/Providers'
import { AddTags } from './AddTags'

const onTypeTag = jest.fn()

function Owner() {
  const [tags, setTags] = useState<readonly string[]>([])
  return <AddTags isIncome tagsAdded={tags} onAddTags={setTags} onTypeTag={onTypeTag} />
}

const field = () => screen.getByPlaceholderText('Add a tags')
const press = (name: string) => fireEvent.press(screen.getByLabelText(name))
const labels = () => screen.getAllByRole('button').map((chip) => chip.props.accessibilityLabel)

test('tags are typed, found and chosen, each once, and taken away again', async () => {
  store.dispatch(updateUserInfo({ _id: trialUserId }))
  TranslateService.apply('en')
  await render(<Owner />, { wrapper: Providers })
  const all = ['salary', 'bonus', 'comission', 'deposit interest', 'other income']
  await waitFor(() => expect(labels()).toEqual(all))

  await fireEvent.changeText(field(), 'Freelance  Work')
  await fireEvent(field(), 'submitEditing')
  expect(field()).toHaveProp('value', '')
  await fireEvent.changeText(field(), 'ON')
  const found = ['Remove freelance work', 'bonus', 'comission']
  await waitFor(() => expect(labels()).toEqual(found))
  expect(onTypeTag).toHaveBeenLastCalledWith('ON')
  await press('bonus')
  expect(labels()).toEqual(['Remove freelance work', 'Remove bonus', 'comission'])
  // The text has found what was looked for, and is no tag itself.
  expect(onTypeTag).toHaveBeenLastCalledWith('')

  await fireEvent.changeText(field(), 'BONUS')
  await fireEvent(field(), 'submitEditing')
  expect(screen.getByText('This tag has been existed')).toBeOnTheScreen()
  await press('Remove freelance work')
  expect(labels()).toEqual(['Clear', 'Remove bonus', 'comission'])
  await press('Remove bonus')
  expect(labels()).toEqual(['Clear', ...all])
})
