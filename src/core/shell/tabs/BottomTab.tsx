/*
 * Lays out the main tabs under a shared bar. Leaving a tab does two things: its screen is taken
 * out of the tree, and for the history and the report the route's params are cleared too. Both are
 * needed, because params belong to the navigator and outlive the screen.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { StyleSheet } from 'react-native'
import { AppHeader } from '@/components/AppHeader/AppHeader'
import { BottomBar } from '@/components/BottomBar/BottomBar'
import { COLORS } from '@/core/constants'
import { BOTTOM_TAB } from '@/core/navigation/routes'
import {
  DashboardScreen,
  PinsScreen,
  ReportScreen,
  TransactionHistoryScreen,
} from '@/core/shell/screens'
import { EmptyScreen } from './EmptyScreen'
import { OnlyWhileFocused } from './OnlyWhileFocused'

const { Navigator, Screen } = createBottomTabNavigator()

/** A pinned page or a jump from the chat fills these once; coming back by the tab bar starts anew. */
const HISTORY_LEFT = {
  pinPageId: '',
  params: null,
  pinPageData: null,
  chatScreenParams: null,
  id: '',
}
/**
 * Like the history's, but without an `id`.
 */
const REPORT_LEFT = { pinPageId: '', params: null, pinPageData: null, chatScreenParams: null }

/**
 * Builds the `listeners` of a tab: the outer call fixes the values, the navigator calls the inner
 * one with the tab's `navigation`.
 */
const forgetOnLeave =
  (params: object) =>
  ({ navigation }: { navigation: { setParams: (params: object) => void } }) => ({
    // `setParams` merges, so only the names given here are replaced; others, such as `isChat`,
    // keep their values. Afterwards `params` and `chatScreenParams` are null and no longer the
    // objects of `initialParams`, so the screens have to cope with both.
    blur: () => navigation.setParams(params),
  })

export function BottomTab() {
  return (
    <Navigator
      initialRouteName={BOTTOM_TAB.HOME}
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <OnlyWhileFocused>{children}</OnlyWhileFocused>}
      tabBar={(props) => <BottomBar {...props} containerStyles={styles.bar} />}
    >
      <Screen
        name={BOTTOM_TAB.HOME}
        component={DashboardScreen}
        initialParams={{ pinPageWantToDeleteParam: '' }}
      />
      <Screen
        name={BOTTOM_TAB.TRANSACTION_HISTORY}
        component={TransactionHistoryScreen}
        listeners={forgetOnLeave(HISTORY_LEFT)}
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
        listeners={forgetOnLeave(REPORT_LEFT)}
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
          header: ({ route }) => <AppHeader route={route} backgroundColor={COLORS.HEADER} />,
        }}
      />
    </Navigator>
  )
}

/**
 * The bar lies over the screens and takes no room from them, so their last rows need space
 * beneath.
 */
const styles = StyleSheet.create({ bar: { position: 'absolute', bottom: 0 } })
