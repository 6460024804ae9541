import { useRoute } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AppHeader } from '@/components/AppHeader/AppHeader'
import { NavigatorButtons } from '@/components/NavigatorButtons/NavigatorButtons'
import { COLORS, COLUMN, DeviceScale, SPACING } from '@/core/constants'
import { useMenu } from './useMenu'
import { ProfileInfo } from './widget/ProfileInfo'

/** The door to the settings, to help, and to the ways out of the account. */
export function MenuScreen() {
  const route = useRoute()
  const { bottom } = useSafeAreaInsets()
  const { userInfo, isGuest, navigatorButtons, navigateToTrialSignUp } = useMenu()

  return (
    <View style={styles.screen}>
      {/* A tablet's menu is a panel beside home, which has its own way out. */}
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
    // On a tablet the rows bring their own margin.
    paddingHorizontal: isTablet ? 0 : SPACING.SPACING_16,
  },
})
