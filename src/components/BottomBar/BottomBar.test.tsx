/*
 * Renders the tab bar with a fake navigation object and a real store, then presses its tabs and
 * chat button. The store is shared by all tests and is not reset between them, so a test that
 * depends on the menu must set its state first.
 */
import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { ChatProviderRef } from '@/components/overlays/references'
import { configureCustomStore } from '@/core/store/configureCustomStore'
import { onUpdateShowMenuStack } from '@/core/store/slices/dashboard'
import { BottomBar, type BottomBarProps } from './BottomBar'

/**
 * Key, name and params differ, so the expectations show which of them reaches `emit` and which
 * reaches `navigate`.
 */
const routes = ['HOME', 'TRANSACTION_HISTORY', 'EMPTY', 'REPORT', 'PINS'].map((name) => ({
  key: `${name}-key`,
  name,
  params: { of: name },
}))

/**
 * The bar reads `defaultPrevented` from the result, so the mock has to return an object.
 */
const emit = jest.fn((_event: object) => ({ defaultPrevented: false }))
const navigate = jest.fn()
const store = configureCustomStore()

beforeEach(async () => {
  // Clears the recorded calls but keeps the implementation of `emit`.
  jest.clearAllMocks()
  const props = { state: { index: 0, routes }, descriptors: {}, navigation: { emit, navigate } }
  await render(
    <Provider store={store}>
      <NavigationContainer>
        <BottomBar {...(props as unknown as BottomBarProps)} />
      </NavigationContainer>
    </Provider>,
  )
})

const press = (name: string) => fireEvent.press(screen.getByRole('tab', { name }))

it('opens the pressed tab with its current params', async () => {
  await press('Report')
  expect(emit).toHaveBeenCalledWith({
    type: 'tabPress',
    target: 'REPORT-key',
    canPreventDefault: true,
  })
  expect(navigate).toHaveBeenCalledWith('REPORT', { of: 'REPORT' })
})

it('does not navigate when the open tab is pressed or a listener prevents it', async () => {
  await press('Home')
  // Applies to the next event only, the one for Pins. Home stays put because it is already the
  // open tab.
  emit.mockReturnValueOnce({ defaultPrevented: true })
  await press('Pins')
  expect(emit).toHaveBeenCalledTimes(2)
  expect(navigate).not.toHaveBeenCalled()
})

it.each([
  ['opens the chat', false, 1],
  ['does not open the chat while the menu is open', true, 0],
])('%s', async (_, isMenuOpen, openings) => {
  const expand = jest.fn()
  ChatProviderRef.current = { expand, close: jest.fn() }
  await act(() => store.dispatch(onUpdateShowMenuStack(isMenuOpen)))
  await fireEvent.press(screen.getByRole('button', { name: 'Chat with Tavi Ro' }))
  expect(expand).toHaveBeenCalledTimes(openings)
})
