/*
 * Checks which text the composer shows as one mounted toolbar is connected to different screens in
 * turn.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import TranslateService from '@/core/translation/TranslateService'
import { Providers } from '@/test/Providers'
import { InputToolbar, type InputToolbarHandle } from './InputToolbar'

const getField = () => screen.getByPlaceholderText('Type or say something...')
const typeText = (text: string) => fireEvent.changeText(getField(), text)

test('keeps separate drafts for the main chat and a thread', async () => {
  // The field is found by its English placeholder.
  TranslateService.apply('en')
  const composer = createRef<InputToolbarHandle>()
  await render(<InputToolbar ref={composer} />, { wrapper: Providers })
  // Each call needs a new onSend, because connectTo ignores a screen whose onSend it already has.
  const openScreen = (threadId?: string, isFollowUp = false) =>
    act(async () =>
      composer.current?.connectTo({ threadId, isFollowUp, isGlobal: false, onSend: jest.fn() }),
    )

  await openScreen()
  await typeText('tea')
  await openScreen('rent')
  expect(getField()).toHaveProp('value', '')
  await typeText('and water')
  await openScreen()
  expect(getField()).toHaveProp('value', 'tea')
  await openScreen('rent')
  expect(getField()).toHaveProp('value', 'and water')

  // This restores "tea" and removes its draft. The follow-up keeps the field and stores nothing,
  // so the main chat finds no draft and "tea 20" stays.
  await openScreen()
  await openScreen('coffee', true)
  expect(getField()).toHaveProp('value', 'tea')
  await typeText('tea 20')
  await openScreen()
  expect(getField()).toHaveProp('value', 'tea 20')
})
