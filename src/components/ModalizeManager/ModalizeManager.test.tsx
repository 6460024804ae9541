/*
 * Mounts the sheet with a mock `close` callback and checks who controls its visibility: the
 * reference opens it, while a close request only notifies the parent.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { Text } from 'react-native'
import type { OverlayHandle } from '@/components/overlays/overlayHandle'
import { ModalizeManager } from './ModalizeManager'

test('opens through its reference, and leaves closing by the back button to its parent', async () => {
  const sheet = createRef<OverlayHandle<object>>()
  const close = jest.fn()
  await render(
    <ModalizeManager refs={sheet} label="Options" close={close}>
      <Text>Edit</Text>
    </ModalizeManager>,
  )
  expect(screen.queryByText('Edit')).toBeNull()

  await act(async () => sheet.current?.show())
  await fireEvent(screen.getByText('Edit'), 'requestClose')
  expect(close).toHaveBeenCalledTimes(1)
  // The mock does not hide the sheet, so the sheet must still be open after the request.
  expect(sheet.current?.isVisible).toBe(true)
})
