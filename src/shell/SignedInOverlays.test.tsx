/*
 * Checks that signing out removes a sheet that was opened through the shared service, because the
 * access token is the key around the overlays.
 */
import { act, render, screen } from '@testing-library/react-native'
import { BottomSheetProviderService } from '@/components/overlays/references'
import { setAccessToken, signOut } from '@/core/store/slices/user'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { SignedInOverlays } from './SignedInOverlays'

jest.mock('@/core/navigation/navigationRef')

test('closes an open sheet when the session ends', async () => {
  // Must precede rendering: a token set later would change the key and remount the sheet.
  store.dispatch(setAccessToken('an'))
  await render(<SignedInOverlays />, { wrapper: Providers })
  await act(() => BottomSheetProviderService.show({ type: 'sort', labelHeader: 'Sort' }))
  // Without this check, the last one would also pass if the sheet had never opened.
  expect(screen.getByText('Sort')).toBeOnTheScreen()
  await act(() => store.dispatch(signOut()))
  expect(screen.queryByText('Sort')).not.toBeOnTheScreen()
})
