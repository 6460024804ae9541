/*
 * Builds the bottom tabs and the custom bar that switches between them. The layout wraps every tab
 * in `UnmountOnTabChange` and looks up its replacement params by route name; tabs without an entry
 * pass undefined. The history and report tabs are also keyed by the selected profile, so both
 * leaving a tab and changing profile affect what they show.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { StyleSheet } from 'react-native'
import { AppHeader } from '@/components/AppHeader/AppHeader'
import { BottomBar } from '@/components/BottomBar/BottomBar'
import { COLORS } from '@/core/constants'
import type { RouteParams } from '@/core/navigation/routeParams'
import { BOTTOM_TAB } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { PinsScreen, ReportScreen, TransactionHistoryScreen } from '@/shell/screens'
import { EmptyScreen } from './EmptyScreen'
import { HomeScreen } from './HomeScreen'
import { UnmountOnTabChange } from './UnmountOnTabChange'

const { Navigator, Screen } = createBottomTabNavigator<RouteParams>()

/**
 * The params of a tab are replaced by these values when the user leaves it. Otherwise, the tab would still
 * show a pinned page or the filters from the chat on the next visit.
 */
const PARAMS_AFTER_VISIT: { [Name in keyof RouteParams]?: RouteParams[Name] } = {
  [BOTTOM_TAB.TRANSACTION_HISTORY]: {
    pinPageId: '',
    params: null,
    pinPageData: null,
    chatScreenParams: null,
    isChat: false,
    id: '',
  },
  [BOTTOM_TAB.REPORT]: {
    pinPageId: '',
    params: null,
    pinPageData: null,
    chatScreenParams: null,
    isChat: false,
  },
}

/**
 * The history and report screens must handle two shapes of params. At first, `params` and
 * `chatScreenParams` are objects with empty filters; after a visit, both are null.
 */
export function BottomTab() {
  // Resets the tab when the chat selects another profile, because the tab's filters apply only to the
  // previous one.
  const profileKey = `profile ${useAppSelector(getSelectedAccountProfileId)}`
  // A changed `navigationKey` makes the navigator discard the state of that route: going from
  // profile A to B turns "profile A" into "profile B". The home and pins tabs have no key, so a
  // change of profile doesn't reset them this way.
  return (
    <Navigator
      initialRouteName={BOTTOM_TAB.HOME}
      screenOptions={{ headerShown: false }}
      screenLayout={({ route, children }) => (
        <UnmountOnTabChange paramsAfterVisit={PARAMS_AFTER_VISIT[route.name]}>
          {children}
        </UnmountOnTabChange>
      )}
      tabBar={(props) => <BottomBar {...props} containerStyles={styles.bar} />}
    >
      <Screen name={BOTTOM_TAB.HOME} component={HomeScreen} />
      <Screen
        name={BOTTOM_TAB.TRANSACTION_HISTORY}
        component={TransactionHistoryScreen}
        navigationKey={profileKey}
        initialParams={{
          pinPageId: '',
          chatScreenParams: { filters: [], groupReportType: '' },
          isRefresh: false,
          pinPageData: null,
          params: { filters: [], groupReportType: '' },
          isChat: false,
          isSendMoney: false,
        }}
      />
      <Screen name={BOTTOM_TAB.EMPTY} component={EmptyScreen} />
      <Screen
        name={BOTTOM_TAB.REPORT}
        component={ReportScreen}
        navigationKey={profileKey}
        initialParams={{
          pinPageId: '',
          chatScreenParams: { filters: [], groupTotalReportChat: '' },
          params: { filters: [], groupTotalTransactionHistory: '' },
          isFromChatReport: false,
          pinPageData: null,
          isChat: false,
        }}
      />
      <Screen
        name={BOTTOM_TAB.PINS}
        component={PinsScreen}
        options={{
          headerShown: true,
          // Tabs have no previous screen or transition progress to pass on, unlike the stack
          // headers, so `AppHeader` gets just the route and a colour.
          header: ({ route }) => <AppHeader route={route} backgroundColor={COLORS.HEADER} />,
        }}
      />
    </Navigator>
  )
}

/**
 * Absolute positioning takes the bar out of the layout, so screens extend beneath it. Their
 * content needs space at the bottom to stay visible.
 */
const styles = StyleSheet.create({ bar: { position: 'absolute', bottom: 0 } })
