/*
 * Draws the greeting over a background picture, with the menu button and the profile avatar above
 * it. The menu button serves both layouts: given a setter it toggles the tablet's panel, and
 * without one it navigates to the menu tab. A press on the avatar goes through the chooser hook,
 * which also answers requests from the store while the bar is mounted.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Background } from '@/components/Background/Background'
import { Iconography } from '@/components/Iconography/Iconography'
import { Text } from '@/components/Text/Text'
import {
  COLORS,
  CONTAINER_SIZE,
  DeviceScale,
  normalize,
  RESOURCES,
  SCALEHEIGHT,
  SPACING,
} from '@/core/constants'
import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { useTranslate } from '@/core/translation/useTranslate'
import { useOpenProfileChooser } from '@/feature/Dashboard/useOpenProfileChooser'
import { SwipeAvatar } from './SwipeAvatar'

interface AppBarProps {
  /** Whether the menu panel is open. Only tablets have this panel. */
  isShowMenuStack?: boolean
  /**
   * Its presence decides what the menu button does, so a layout without a panel must leave it out.
   */
  setShowMenuStack?: (isShown: boolean) => void
}

/** Top bar of the home screen, with a greeting and buttons for the menu and the profiles. */
export function AppBar({ isShowMenuStack = false, setShowMenuStack }: AppBarProps) {
  const { t } = useTranslate()
  const { top } = useSafeAreaInsets()
  const userInfo = useAppSelector(getUserInfo)
  const profile = useAppSelector(getSelectedAccountProfile)
  const { openChooser } = useOpenProfileChooser()

  // Asks for the opposite of the current state. The icon follows isShowMenuStack, so it changes
  // once the parent passes the new value.
  const pressMenu = () => {
    if (setShowMenuStack) setShowMenuStack(!isShowMenuStack)
    else navigate(MAIN_BOTTOM_TAB_ROUTE.MENU)
  }

  // The safe area inset is added as padding, so the controls clear the status bar while the
  // picture still starts at the very top. The picture is the first child, which puts it behind the
  // row and the texts. A user without a name gets the greeting with an empty name.
  return (
    <View style={[styles.bar, { paddingTop: top + SPACING.SPACING_H_12 }]}>
      <Background source={RESOURCES.BACKGROUND.HOME_BACKGROUND} style={styles.picture} />
      <View style={styles.row}>
        <Iconography
          name={isShowMenuStack ? 'close' : 'menu'}
          size={BUTTON_SIZE}
          iconSize={normalize(20)}
          borderRadius={BUTTON_SIZE / 2}
          onPress={pressMenu}
        />
        <SwipeAvatar profile={profile} handleOnPressAvatar={openChooser} />
      </View>
      <Text type="h2" numberOfLines={2} accessibilityRole="header" style={styles.greeting}>
        {t('dashboard.greeting', { user: userInfo?.profile?.name ?? '' })}
      </Text>
      <Text type="body2" color={COLORS.NEUTRAL90}>
        {t('dashboard.letManageYourMoney')}
      </Text>
    </View>
  )
}

/**
 * Evaluated once when the module loads, and needed by the styles below, so it has to stand before
 * them. The component can use these constants from above because it runs later.
 */
const isTablet = DeviceScale.isTablet()
/**
 * Half of this is the corner radius of the menu button, which makes it a circle. Change the size
 * here so that both stay in step.
 */
const BUTTON_SIZE = normalize(40)

/**
 * On tablets the side padding is the same constant that the columns of the tablet layout use, so
 * the bar's content lines up with them.
 */
const styles = StyleSheet.create({
  bar: {
    paddingBottom: SPACING.SPACING_H_16,
    paddingHorizontal: isTablet ? CONTAINER_SIZE.DASH_BOARD_PADDING : SPACING.SPACING_16,
  },
  // Extends below the bar, behind the first cards.
  picture: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: isTablet ? normalize(184) : SCALEHEIGHT(26),
    // Visible until the browser has loaded the picture.
    backgroundColor: COLORS.HEADER,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACING.SPACING_16,
  },
  greeting: { marginTop: SPACING.SPACING_H_12 },
})
