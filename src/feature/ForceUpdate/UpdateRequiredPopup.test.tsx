/*
 * Checks that the popup stays hidden until it is shown through its shared ref, and that its button
 * then passes a store link to `openLink`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { UpdateRequiredPopupRef } from '@/components/overlays/references'
import { openLink } from '@/core/platform/links'
import { UpdateRequiredPopup } from './UpdateRequiredPopup'

// Mocked so that the press opens nothing and the call can be inspected.
jest.mock('@/core/platform/links')

test('opens the page of the app in the store', async () => {
  await render(<UpdateRequiredPopup />)
  expect(screen.queryByText('App Update Required!')).toBeNull()

  await act(async () => UpdateRequiredPopupRef.current?.show())
  expect(screen.getByText('App Update Required!')).toBeOnTheScreen()
  await fireEvent.press(screen.getByText('Update Now'))
  // Either scheme passes, because the link depends on the platform.
  expect(openLink).toHaveBeenCalledWith(expect.stringMatching(/^(itms-apps|market):/))
})
