/*
 * Mounts a tab navigator inside a stack navigator and follows one tab through two kinds of
 * departure: a stack screen opening above the tabs, and the choice of another tab. A counter that
 * grows with each mount shows whether the screen was kept or rebuilt, while the params are read
 * from the root navigation state. The steps of the test build on each other, so their order
 * matters.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { act, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { goBack, navigate, navigationRef, reset } from '@/core/navigation/navigationRef'
import { UnmountOnTabChange } from './UnmountOnTabChange'

const Stack = createStackNavigator()
const Tabs = createBottomTabNavigator()

/**
 * Lives outside the component, so that the count outlasts an unmount.
 */
let visits = 0

/** Shows the number of the visit for which it was mounted. */
function History() {
  // The initializer runs once per mount: a re-render keeps its number, a remount takes the next
  // one.
  const [visit] = useState(() => ++visits)
  return <Text>visit {visit}</Text>
}
const Other = () => null

const TabsScreen = () => (
  <Tabs.Navigator
    screenLayout={({ route, children }) => (
      <UnmountOnTabChange
        paramsAfterVisit={route.name === 'TRANSACTION_HISTORY' ? { pinPageId: '' } : undefined}
      >
        {children}
      </UnmountOnTabChange>
    )}
  >
    <Tabs.Screen name="HOME" component={Other} />
    <Tabs.Screen name="TRANSACTION_HISTORY" component={History} />
  </Tabs.Navigator>
)

const perform = (action: () => void) => act(async () => action())

/**
 * Reads the navigation state instead of the screen, which is unmounted while HOME is selected. The
 * first root route is the one that holds the tabs.
 */
const historyParams = () =>
  navigationRef
    .getRootState()
    ?.routes[0]?.state?.routes.find(({ name }) => name === 'TRANSACTION_HISTORY')?.params

test('keeps a tab mounted under another screen, and remounts it after a visit to another tab', async () => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="MAIN_BOTTOM_TAB" component={TabsScreen} />
        <Stack.Screen name="MENU" component={Other} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  await perform(() => navigate('TRANSACTION_HISTORY', { pinPageId: 'pin', isChat: true }))
  await perform(() => navigate('MENU'))
  await perform(goBack)
  expect(screen.getByText('visit 1')).toBeOnTheScreen()
  expect(historyParams()).toEqual({ pinPageId: 'pin', isChat: true })

  // This time the tab is left from beneath MENU. Once HOME is selected, setParams merges `{
  // pinPageId: '' }` into the params, so `isChat` must still be true.
  await perform(() => navigate('MENU'))
  await perform(() => reset('HOME'))
  expect(navigationRef.getCurrentRoute()?.name).toBe('HOME')
  expect(historyParams()).toEqual({ pinPageId: '', isChat: true })
  await perform(() => navigate('TRANSACTION_HISTORY'))
  expect(screen.getByText('visit 2')).toBeOnTheScreen()
})
