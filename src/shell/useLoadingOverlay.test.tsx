/*
 * Starts loading in the real store and never stops it, so that only the hook's timeout can end it.
 */
import { act, renderHook } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { startLoadingRoot } from '@/core/store/slices/loading'
import { store } from '@/core/store/store'
import { useLoadingOverlay } from './useLoadingOverlay'

test('hides the loading overlay after 15 seconds if the operation does not end', async () => {
  // Fake timers must be in place before the hook calls setTimeout.
  jest.useFakeTimers()
  await renderHook(useLoadingOverlay, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  await act(async () => store.dispatch(startLoadingRoot()))
  expect(store.getState().loading).toMatchObject({ isLoadingRoot: true })
  // Exactly MAX_LOADING_TIME, so a longer limit would fail here.
  await act(async () => jest.advanceTimersByTime(15_000))
  expect(store.getState().loading).toMatchObject({ isLoadingRoot: false })
})
