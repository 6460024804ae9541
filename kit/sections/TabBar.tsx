/*
 * Runs a real tab navigator inside a part of the page, to show BottomBar over scrolling content.
 * The navigator hands its state to BottomBar through the tabBar callback, and five routes share
 * one page of coloured cards. It brings its own NavigationContainer and sits inside
 * SampleStoreProvider.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer } from '@react-navigation/native'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { SCREEN_HEIGHT, SPACING } from '@/core/constants/deviceScale'
import { BOTTOM_TAB } from '@/core/navigation/routes'
import { BottomBar } from '@/shell/sharedComponents'
import { SampleStoreProvider } from '../SampleStoreProvider'

/**
 * Created once, outside the component. Doing this during a render would make new component types
 * each time, and React would remount the tabs and lose the selected one.
 */
const { Navigator, Screen } = createBottomTabNavigator()

/**
 * The numbers 1 to 20, used as both key and text.
 */
const CARDS = Array.from({ length: 20 }, (_, index) => index + 1)
/**
 * Cards take these in turn by remainder: card 1 gets TINTS[1], card 4 gets TINTS[0], and card 5
 * TINTS[1] again.
 */
const TINTS = [COLORS.PRIMARY30, COLORS.INFO10, COLORS.WARNING20, COLORS.SUCCESS20]

/**
 * The padding and gap belong to the content container, so they scroll with the cards, while the
 * background stays on the scroll view itself.
 */
function Page() {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.cards}>
      {CARDS.map((card) => (
        <View key={card} style={[styles.card, { backgroundColor: TINTS[card % TINTS.length] }]}>
          <Text type="h5">{card}</Text>
        </View>
      ))}
    </ScrollView>
  )
}

/**
 * The navigator's props are spread first, so containerStyles wins over a prop of the same name.
 */
export default function TabBar() {
  return (
    <SampleStoreProvider>
      <View style={styles.window}>
        <NavigationContainer>
          <Navigator
            screenOptions={{ headerShown: false }}
            tabBar={(props) => <BottomBar {...props} containerStyles={styles.bar} />}
          >
            <Screen name={BOTTOM_TAB.HOME} component={Page} />
            <Screen name={BOTTOM_TAB.TRANSACTION_HISTORY} component={Page} />
            <Screen name={BOTTOM_TAB.EMPTY} component={Page} />
            <Screen name={BOTTOM_TAB.REPORT} component={Page} />
            <Screen name={BOTTOM_TAB.PINS} component={Page} />
          </Navigator>
        </NavigationContainer>
      </View>
    </SampleStoreProvider>
  )
}

/**
 * The navigator needs the window's explicit height to fill; at a screen height of 800 it is 560.
 * The negative margin widens the window beyond its parent's content on both sides.
 */
const styles = StyleSheet.create({
  window: { height: SCREEN_HEIGHT * 0.7, marginHorizontal: -SPACING.SPACING_16 },
  bar: { position: 'absolute', bottom: 0 },
  page: { backgroundColor: COLORS.NEUTRAL10 },
  cards: { gap: SPACING.SPACING_12, padding: SPACING.SPACING_16 },
  card: { padding: SPACING.SPACING_20, borderRadius: SPACING.SPACING_12 },
})
