/*
 * Draws a bar with a back button, a centred title and an invisible counterpart of the button. The
 * route name decides both the title and what the button does: it goes back one screen, or closes
 * the whole panel on the panel's first screen. The bar moves with the `progress` of the
 * navigator's transition.
 */
import { useIsFocused } from '@react-navigation/native'
import type { StackHeaderProps as NavigatorHeaderProps } from '@react-navigation/stack'
import { Animated, StyleSheet } from 'react-native'
import { useAppHeader } from '@/components/AppHeader/useAppHeader'
import { useHeaderAnimation } from '@/components/AppHeader/useHeaderAnimation'
import { Iconography } from '@/components/Iconography/Iconography'
import { ProfileProviderRef } from '@/components/overlays/references'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import { useAppDispatch } from '@/core/store/hooks'
import { onUpdateShowProfileStack } from '@/core/store/slices/dashboard'
import { STACK_PROVIDER_WIDTH } from './panelSize'

interface StackHeaderProps extends Pick<NavigatorHeaderProps, 'navigation' | 'progress' | 'route'> {
  backgroundColor?: string
  /**
   * Also changes the back button: when a text colour is given, the button gets the `NEUTRAL10`
   * background instead of `NEUTRAL0`.
   */
  textColor?: string
}

/** The first screen of the profile panel. Its back button closes the panel. */
const FIRST_OF_PROFILE_PANEL = 'PROFILE_SETTINGS'

/** The header of a screen in the menu panel or the profile panel, which only tablets have. */
export function StackHeader({
  navigation,
  progress,
  route,
  backgroundColor = COLORS.PRIMARY70,
  textColor,
}: StackHeaderProps) {
  const dispatch = useAppDispatch()
  const { screenNameTitle } = useAppHeader(route.name)
  const motion = useHeaderAnimation(progress).bar
  // Turns the back button off while another screen has the focus, so that a press on a covered
  // header does not navigate.
  const isCovered = !useIsFocused()
  const closesPanel = route.name === FIRST_OF_PROFILE_PANEL

  const handleBackPress = () => {
    if (!closesPanel) {
      navigation.goBack()
      return
    }
    // Closing takes two steps: the panel itself is closed through its ref, and the store is told
    // that it is no longer shown. If no panel is attached to the ref, just the store changes.
    ProfileProviderRef.current?.close()
    dispatch(onUpdateShowProfileStack(false))
  }

  // The last `Iconography` is transparent and has no action. It is as wide as the back button, so
  // `space-between` keeps the title in the middle of the bar.
  return (
    <Animated.View style={[styles.bar, { backgroundColor }, motion]}>
      <Iconography
        {...BUTTON}
        name={closesPanel ? 'close' : 'arrow_left'}
        backgroundColor={textColor ? COLORS.NEUTRAL10 : COLORS.NEUTRAL0}
        iconColor={COLORS.NEUTRAL90}
        disabled={isCovered}
        onPress={handleBackPress}
      />
      <Text
        type="h3"
        centered
        numberOfLines={2}
        accessibilityRole="header"
        color={textColor ?? COLORS.NEUTRAL0}
        style={styles.title}
      >
        {screenNameTitle}
      </Text>
      <Iconography
        {...BUTTON}
        name="arrow_left"
        backgroundColor={COLORS.TRANSPARENT}
        iconColor={COLORS.TRANSPARENT}
      />
    </Animated.View>
  )
}

/**
 * Half the size as radius makes the button a circle.
 */
const BUTTON = { size: normalize(32), iconSize: normalize(20), borderRadius: normalize(32) / 2 }

/**
 * `flexShrink` lets a long title wrap within the room between the buttons instead of pushing them
 * out.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: normalize(STACK_PROVIDER_WIDTH),
    minHeight: normalize(64),
    paddingHorizontal: SPACING.SPACING_16,
    paddingVertical: SPACING.SPACING_H_6,
  },
  title: { flexShrink: 1, paddingHorizontal: SPACING.SPACING_12 },
})
