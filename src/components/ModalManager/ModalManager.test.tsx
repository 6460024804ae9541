/*
 * Checks who receives a back press: the content of a modal, the modal itself or the screen below.
 * The content registers its handler through `useBackPress`, and two mocks count which side was
 * closed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { modalBackHandlers } from '@/core/platform/backHandlers'
import { useBackPress } from '@/core/platform/useBackPress'
import { configureCustomStore } from '@/core/store/configureCustomStore'
import { ModalManager } from './ModalManager'

const closeKeypad = jest.fn()
const closeModal = jest.fn()

function Content({ hasKeypad }: { hasKeypad: boolean }) {
  useBackPress(hasKeypad, closeKeypad)
  return <Text>Amount</Text>
}

/**
 * `rerender` updates the modal that is already mounted, because the element types and their
 * positions stay the same.
 */
const modal = (hasKeypad: boolean, isVisible = true) => (
  <Provider store={configureCustomStore()}>
    <ModalManager isVisible={isVisible} label="Form" onBackdropPress={closeModal}>
      <Content hasKeypad={hasKeypad} />
    </ModalManager>
  </Provider>
)

test('closes a keypad in the modal before the modal when the back button is pressed', async () => {
  const { rerender } = await render(modal(true))
  await fireEvent(screen.getByText('Amount'), 'requestClose')
  expect([closeKeypad.mock.calls.length, closeModal.mock.calls.length]).toEqual([1, 0])

  // Without a keypad nothing in the content takes the press, so it falls through to
  // `onRequestClose`, which defaults to `onBackdropPress`.
  await rerender(modal(false))
  await fireEvent(screen.getByText('Amount'), 'requestClose')
  expect([closeKeypad.mock.calls.length, closeModal.mock.calls.length]).toEqual([1, 1])
})

test('leaves the back button to the screen below while the modal closes', async () => {
  const { rerender } = await render(modal(false))
  expect(modalBackHandlers.press()).toBe(true)
  // The content stays mounted for `EXIT_DURATION`, but the back handler is removed as soon as
  // `isVisible` is false.
  await rerender(modal(false, false))
  expect(screen.getByText('Amount')).toBeOnTheScreen()
  expect(modalBackHandlers.press()).toBe(false)
})
