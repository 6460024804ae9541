/*
 * Tests the chooser's timing and its fallback by opening it through the overlay service, as other
 * code would, and watching `onSwitchProfile`. Fake timers make the delay between closing and
 * switching exact.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { ModalAccountProfileProviderService } from '@/components/overlays/references'
import {
  removeAccountProfile,
  setAccountProfiles,
  setSelectedAccountProfileId,
} from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { createSampleProfile } from '@/test/samples'
import { useProfileChooser } from './useProfileChooser'

const accountProfiles = [createSampleProfile('home'), createSampleProfile('work')]

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * Fills the store before rendering, then waits for a non-null result, because the chooser can be
 * shown only once the hook has mounted.
 */
async function open(selectedId: string | -1) {
  store.dispatch(setAccountProfiles(accountProfiles))
  store.dispatch(setSelectedAccountProfileId(selectedId))
  const { result } = await renderHook(useProfileChooser, { wrapper: Providers })
  await waitFor(() => expect(result.current).not.toBeNull())
  const onSwitchProfile = jest.fn()
  await act(() => ModalAccountProfileProviderService.show({ accountProfiles, onSwitchProfile }))
  return { result, onSwitchProfile }
}

test('switches to the pressed profile after the chooser has closed', async () => {
  const { result, onSwitchProfile } = await open('home')
  await act(() => result.current.chooseProfile('work'))
  expect(result.current.isVisible).toBe(false)
  // 499 ms is just short of the delay: the list is already empty, but the switch waits for the
  // last millisecond, at 500.
  await act(() => jest.advanceTimersByTime(499))
  expect(result.current.profiles).toEqual([])
  expect(onSwitchProfile).not.toHaveBeenCalled()
  await act(() => jest.advanceTimersByTime(1))
  expect(onSwitchProfile).toHaveBeenCalledWith('work')
})

test('does not open a profile that was deleted right after the press', async () => {
  const { result, onSwitchProfile } = await open('home')
  await act(() => result.current.chooseProfile('work'))
  // Falls within the delay, so the profile has to be looked up again when the time is up.
  store.dispatch(removeAccountProfile([{ _id: 'work' }]))
  await act(() => jest.advanceTimersByTime(500))
  expect(onSwitchProfile).not.toHaveBeenCalled()
})

test('selects the first profile if none is selected', async () => {
  // With -1 as the selected id, the switch happens on opening, without a press or any advance of
  // the clock.
  const { onSwitchProfile } = await open(-1)
  expect(onSwitchProfile).toHaveBeenCalledWith('home')
})
