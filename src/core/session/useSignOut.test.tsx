/*
 * Fills four store slices with one user's data, signs out and expects the slices to be as they
 * were before.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { CURRENCIES } from '@/core/constants'
import { sendMessageFreeProfile, updateGlobalMessages } from '@/core/store/slices/caching'
import { disableChatInput, updateChatBusinessWatchman } from '@/core/store/slices/chat'
import { sendChatMessage } from '@/core/store/slices/chatMessages'
import {
  setAmountValue,
  setBaseCurrency,
  setSelectedExchangeCurrencies,
} from '@/core/store/slices/exchangeRate'
import { store } from '@/core/store/store'
import { Providers } from '@/test/Providers'
import { createSampleMessage } from '@/test/samples'
import { useSignOut } from './useSignOut'

test('removes chat messages and the input of the calculator, so that the next user cannot read them', async () => {
  const { result } = await renderHook(useSignOut, { wrapper: Providers })
  // The hook's result is null until `Providers` renders its children.
  await waitFor(() => expect(result.current).not.toBeNull())
  // The snapshot must be taken before the first dispatch. Reducers replace state instead of
  // changing it, so these objects keep the starting values.
  const { caching, chat, chatMessages, exchangeRate } = store.getState()

  const entry = { accountProfileId: 'home', message: [createSampleMessage('secret')] }
  store.dispatch(sendMessageFreeProfile(entry))
  store.dispatch(updateGlobalMessages([createSampleMessage('news')]))
  store.dispatch(sendChatMessage(entry))
  store.dispatch(updateChatBusinessWatchman({ name: 'DELETE' }))
  store.dispatch(disableChatInput(true))
  store.dispatch(setAmountValue('1500'))
  store.dispatch(setBaseCurrency('EUR'))
  store.dispatch(setSelectedExchangeCurrencies([CURRENCIES[0]]))

  await act(() => result.current.onSignOut())
  // `onSignOut` dispatches no action of the `exchangeRate` slice itself, so that slice has to
  // reset in response to another slice's action.
  expect(store.getState()).toMatchObject({ caching, chat, chatMessages, exchangeRate })
})
