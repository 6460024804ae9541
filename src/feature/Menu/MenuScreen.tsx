import { useRoute } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AppHeader } from '@/components/AppHeader/AppHeader'
import { NavigatorButtons } from '@/components/NavigatorButtons/NavigatorButtons'
import { COLORS, COLUMN, DeviceScale, SPACING } from '@/core/constants'
import { useMenu } from './useMenu'
import { ProfileInfo } from './widget/ProfileInfo'

/** Links to the settings and to help, and lets the user sign out or wipe the account. */
export function MenuScreen() {
  const route = useRoute()
  const { bottom } = useSafeAreaInsets()
  const { userInfo, isGuest, navigatorButtons, navigateToTrialSignUp } = useMenu()

  return (
    <View style={styles.screen}>
      {/* On a tablet the menu is a panel, and the app bar of the home screen closes it. */}
      {!isTablet && <AppHeader route={route} backgroundColor={COLORS.HEADER} />}
      <NavigatorButtons
        navigatorButtons={navigatorButtons}
        ListHeaderComponent={
          <ProfileInfo
            userInfo={userInfo}
            isGuest={isGuest}
            navigateToTrialSignUp={navigateToTrialSignUp}
          />
        }
        contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
      />
    </View>
  )
}

const isTablet = DeviceScale.isTablet()

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
  content: {
    ...COLUMN.PAGE,
    paddingTop: SPACING.SPACING_16,
    // On a tablet the rows have their own margin.
    paddingHorizontal: isTablet ? 0 : SPACING.SPACING_16,
  },
})
