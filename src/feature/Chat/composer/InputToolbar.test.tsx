import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import TranslateService from '@/core/translation/TranslateService'
import { Providers } from '@/test/Providers'
import { InputToolbar, type InputToolbarHandle } from './InputToolbar'

const field = () => screen.getByPlaceholderText('Type or say something...')
const write = (text: string) => fireEvent.changeText(field(), text)

test('what was begun in the main chat and in a thread waits there for the user', async () => {
  TranslateService.apply('en')
  const composer = createRef<InputToolbarHandle>()
  await render(<InputToolbar ref={composer} />, { wrapper: Providers })
  const look = (threadId?: string, isFollowUp = false) =>
    act(async () =>
      composer.current?.serve({ threadId, isFollowUp, isGlobal: false, onSend: jest.fn() }),
    )

  await look()
  await write('tea')
  await look('rent')
  expect(field()).toHaveProp('value', '')
  await write('and water')
  await look()
  expect(field()).toHaveProp('value', 'tea')
  await look('rent')
  expect(field()).toHaveProp('value', 'and water')

  await look()
  await look('coffee', true)
  expect(field()).toHaveProp('value', 'tea')
  await write('tea 20')
  await look()
  expect(field()).toHaveProp('value', 'tea 20')
})
