/*
 * Runs one conversation through the chat with the real store and the app's providers: open, send
 * an expense, type again, wait for the reply. The user and the selected profile must be in the
 * store before rendering, because the greeting contains the user's name.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { ChatProviderService } from '@/components/overlays/references'
import { trialUserId } from '@/core/constants'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { updateUserInfo } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { createSampleProfile } from '@/test/samples'
import { ChatProvider } from './ChatProvider'

jest.mock('@/core/server/client')

/**
 * `ChatProvider` does not hold its own open state, so this wrapper stands in for the parent that
 * owns it.
 */
function Chat() {
  const [isOpen, setIsOpen] = useState(false)
  return <ChatProvider isOpen={isOpen} setIsOpen={setIsOpen} />
}

/**
 * Covers the native message list and React Native's rules for nesting, which browser tests do not
 * check.
 */
test('keeps what the user types while a sent message opens its thread', async () => {
  const errors = jest.spyOn(console, 'error')
  const members = [{ userId: trialUserId }]
  store.dispatch(updateUserInfo({ _id: trialUserId, profile: { name: 'An' } }))
  store.dispatch(
    setAccountProfiles([createSampleProfile('home', { profileType: 'PERSONAL', members })]),
  )
  store.dispatch(setSelectedAccountProfileId('home'))

  await render(<Chat />, { wrapper: Providers })
  await act(async () => ChatProviderService.show())
  await screen.findByText('Hi, An! May I help you?')
  const composer = screen.getByPlaceholderText('Type or say something...')
  await fireEvent.changeText(composer, 'coffee 30k')
  await fireEvent.press(screen.getByRole('button', { name: 'Send' }))
  // Typed before the confirmation appears, so the draft has to outlast the reply.
  await fireEvent.changeText(composer, 'tea 2')
  await screen.findByText('Congratulation! Expense added')
  // `toBe` compares identity: a composer that was mounted anew would fail here even if it showed
  // the same text.
  expect(screen.getByPlaceholderText('Type or say something...')).toBe(composer)
  expect(composer).toHaveProp('value', 'tea 2')
  expect(errors).not.toHaveBeenCalled()
})
