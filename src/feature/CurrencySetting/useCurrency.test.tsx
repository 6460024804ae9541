/*
 * Tests the currency settings hook against the real store, with the saving request, the toast and
 * the navigation replaced by mocks. Each test opens the hook on a sample profile, calls its
 * functions as the screen would, and then checks what was passed to the request or shown to the
 * user.
 */
import { act, renderHook } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { ModalProviderService } from '@/components/overlays/references'
import { showToast } from '@/components/ToastMessage/showToast'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import type { AccountProfile } from '@/core/types/accountProfile'
import { createSampleProfile } from '@/test/samples'
import { useCurrency } from './useCurrency'

/**
 * Jest moves the mock calls above the imports and lets their factories use outer variables only if
 * the names start with "mock".
 */
const mockChange = jest.fn<Promise<boolean>, [AccountProfile, AccountProfile['currencies']]>()

jest.mock('@/components/ToastMessage/showToast')
jest.mock('@/data/accountProfile/useAccountProfileAPI', () => ({
  useAccountProfileAPI: () => ({ changeCurrencies: mockChange }),
}))
// The screen key is undefined here, and going back does nothing, so the tests need no navigation.
jest.mock('@/data/shared/useCommonFunction', () => ({
  getCurrentScreenKey: jest.fn(),
  useCommonFunction: () => ({ goBackAfterTimeOut: jest.fn() }),
}))

const currencies: AccountProfile['currencies'] = [
  { code: 'VND', type: 'DEFAULT' },
  { code: 'USD', type: 'SUB' },
  { code: 'EUR', type: 'SUB' },
]

/**
 * Fills the store before rendering the hook, so that its first render already has the profile.
 * Returns the result object and not its current value, because each render replaces that value.
 */
async function open(changes: Partial<AccountProfile> = {}) {
  await act(async () => {
    store.dispatch(setAccountProfiles([createSampleProfile('home', { currencies, ...changes })]))
    store.dispatch(setSelectedAccountProfileId('home'))
  })
  const { result } = await renderHook(useCurrency, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  return result
}

/** Formats the saved currencies as "VND* USD". The star marks the main currency. */
const formatSavedCurrencies = () =>
  mockChange.mock.lastCall?.[1]
    .map(({ code, type }) => (type === 'DEFAULT' ? `${code}*` : code))
    .join(' ')

// Clearing removes recorded calls but keeps return values, so the successful answer must be set
// again after a test that made saving fail.
beforeEach(() => {
  jest.clearAllMocks()
  mockChange.mockResolvedValue(true)
})

// Starts with VND*, USD and EUR. Removing USD works, removing VND is ignored because it is the
// main currency, and JPY is added at the end. The search must not affect what is saved.
test('saves the whole selection while a search hides most of it', async () => {
  const screen = await open()
  await act(() => screen.current.removeCurrencyInUse('USD'))
  await act(() => screen.current.removeCurrencyInUse('VND'))
  await act(() => screen.current.addCurrencyInUse('JPY'))
  await act(() => screen.current.setSearchText('Yên Yen'))
  expect(screen.current.usingCurrencyList.map(({ code }) => code)).toContain('JPY')
  await act(() => screen.current.onApply())
  expect(formatSavedCurrencies()).toBe('VND* EUR JPY')
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ type: 'success' }))
})

// The selection still holds VND, USD and EUR when CHF becomes the main currency in the store.
// Saving appends CHF and marks it, and VND becomes an additional currency.
test('keeps the main currency that another member has set meanwhile', async () => {
  const screen = await open()
  await act(async () =>
    store.dispatch(
      setAccountProfiles([
        createSampleProfile('home', { currencies: [{ code: 'CHF', type: 'DEFAULT' }] }),
      ]),
    ),
  )
  await act(() => screen.current.onApply())
  expect(formatSavedCurrencies()).toBe('VND USD EUR CHF*')
})

test('shows no success toast when saving fails, and does not send an empty list', async () => {
  mockChange.mockResolvedValue(false)
  const screen = await open()
  await act(() => screen.current.onApply())
  expect(showToast).not.toHaveBeenCalled()

  // Forgets the first request, so that the check below counts only the attempt with the empty
  // list.
  mockChange.mockClear()
  const empty = await open({ currencies: [] })
  await act(() => empty.current.onApply())
  expect(mockChange).not.toHaveBeenCalled()
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ type: 'error' }))
})

// Adding, removing and applying each open the notice once, hence three calls, and the selection
// stays as it was.
test('shows a notice instead of applying changes if the user has left the profile', async () => {
  const notice = jest.spyOn(ModalProviderService, 'show')
  const screen = await open({ isUserNotInProfile: true })
  await act(() => screen.current.addCurrencyInUse('JPY'))
  await act(() => screen.current.removeCurrencyInUse('USD'))
  await act(() => screen.current.onApply())
  expect(screen.current.usingCurrencyList.map(({ code }) => code)).toEqual(['VND', 'USD', 'EUR'])
  expect(mockChange).not.toHaveBeenCalled()
  expect(notice).toHaveBeenCalledTimes(3)
})
