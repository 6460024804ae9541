/*
 * Runs the profile wheel against a real store and checks both directions: the store sets the
 * wheel's value, and turning the wheel changes the store.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { configureCustomStore } from '@/core/store/configureCustomStore'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { createSampleProfile } from '@/test/samples'
import { AvatarProfile } from './AvatarProfile'

test('selects the profile at which the wheel stops', async () => {
  const store = configureCustomStore()
  // Starting on the middle of three profiles leaves room for a step up.
  store.dispatch(setAccountProfiles(['home', 'trip', 'work'].map((id) => createSampleProfile(id))))
  store.dispatch(setSelectedAccountProfileId('trip'))
  await render(
    <Provider store={store}>
      <AvatarProfile />
    </Provider>,
  )
  const wheel = screen.getByLabelText('Switch profile')
  expect(wheel).toHaveAccessibilityValue({ text: 'trip' })

  // One increment moves from index 1 to index 2, so "work" becomes the selection.
  await fireEvent(wheel, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } })
  expect(store.getState().accountProfile.selectedAccountProfileId).toBe('work')
  expect(wheel).toHaveAccessibilityValue({ text: 'work' })
})
