/*
 * Puts the home tab together from parts that read their own data, so `ProfileCard`, `Shortcuts`
 * and `LatestTransactions` get no props. The parts meet in the store: a choice made in
 * `ProfileCard` changes the selected profile, and `LatestTransactions` reads its entries from that
 * same selection. The header with the menu button stays in place while everything below it
 * scrolls.
 */
import { Image, ScrollView, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Background } from '@/components/Background/Background'
import { Button } from '@/components/Button/Button'
import { Iconography } from '@/components/Iconography/Iconography'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize, RESOURCES, SPACING } from '@/core/constants'
import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import { useTranslate } from '@/core/translation/useTranslate'

import { LatestTransactions } from './widget/LatestTransactions'
import { ProfileCard } from './widget/ProfileCard'
import { Shortcuts } from './widget/Shortcuts'

/**
 * The home tab until the dashboard is there: whose ledger is open, what was recorded in it, and the way
 * to record more, to another profile and to the menu.
 */
export function HomeStandIn() {
  const { t } = useTranslate()
  // Added to the header's padding, not around the header, so the background image reaches up
  // behind the status bar while the menu button stays below it.
  const { top } = useSafeAreaInsets()
  // Only the button for adding a profile depends on this; a guest gets all the other parts as
  // well.
  const isGuest = useRole().role().isTrial
  // The user, or the profile inside it, may be missing. The greeting then receives an empty name
  // instead of `undefined`.
  const userInfo = useAppSelector(getUserInfo)

  return (
    <SafeAreaViewProvider>
      <Background
        source={RESOURCES.BACKGROUND.HOME_BACKGROUND}
        style={[styles.header, { paddingTop: top + SPACING.SPACING_12 }]}
      >
        <Iconography
          name="menu"
          size={BUTTON_SIZE}
          iconSize={normalize(20)}
          borderRadius={BUTTON_SIZE / 2}
          onPress={() => navigate(MAIN_BOTTOM_TAB_ROUTE.MENU)}
        />
      </Background>
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={RESOURCES.ICON.TAVI_RO} style={styles.assistant} />
        <Text type="h2" centered accessibilityRole="header">
          {t('dashboard.greeting', { user: userInfo?.profile?.name ?? '' })}
        </Text>
        <Text type="body1" centered color={COLORS.NEUTRAL60}>
          {t('dashboard.letManageYourMoney')}
        </Text>
        <ProfileCard />
        <Shortcuts />
        {!isGuest && (
          <Button
            type="secondary"
            label={t('accountProfile.addProfile')}
            style={styles.button}
            onPress={() => navigate(MAIN_BOTTOM_TAB_ROUTE.ADD_PROFILE)}
          />
        )}
        <LatestTransactions />
      </ScrollView>
    </SafeAreaViewProvider>
  )
}

/**
 * Half of this is passed as the corner radius, which turns the square button into a circle.
 */
const BUTTON_SIZE = normalize(40)

/**
 * `flexGrow` makes the content at least as tall as the scroll view, so a short page is centred and
 * a long one scrolls. On a wide window the column stops at `maxWidth` and `alignSelf` keeps it in
 * the middle.
 */
const styles = StyleSheet.create({
  header: { paddingBottom: SPACING.SPACING_24, paddingHorizontal: SPACING.SPACING_16 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    width: '100%',
    maxWidth: normalize(480),
    gap: SPACING.SPACING_8,
    padding: SPACING.SPACING_24,
    // The tab bar lies over the screen.
    paddingBottom: normalize(120),
  },
  assistant: { width: normalize(120), height: normalize(120) },
  button: { paddingHorizontal: SPACING.SPACING_32 },
})
