import { useIsFocused } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Background } from '@/components/Background/Background'
import { Iconography } from '@/components/Iconography/Iconography'
import { ChatProviderService } from '@/components/overlays/references'
import { hiddenContentProps } from '@/components/StepPager/hiddenContentProps'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import DeviceScale, {
  CONTAINER_SIZE,
  normalize,
  SCALEWIDTH,
  SPACING,
} from '@/core/constants/deviceScale'
import { RESOURCES } from '@/core/constants/resources'
import { goBack } from '@/core/navigation/navigationRef'
import type { HeaderParams } from '@/core/navigation/routeParams'
import { useBackPress } from '@/core/platform/useBackPress'
import { useAppSelector } from '@/core/store/hooks'
import { getChatModalStatus } from '@/core/store/selectors/chat'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'
import { useAppHeader } from './useAppHeader'
import { type HeaderProgress, useHeaderAnimation } from './useHeaderAnimation'

interface AppHeaderProps {
  route: { name: string; params?: HeaderParams | object }
  backgroundColor: string
  previousRouteName?: string
  progress?: HeaderProgress
  renderCenter?: ReactNode
}

const ROUTES_WITHOUT_BACK = ['UPDATE_PASSWORD', 'PINS', 'AUTHENTICATE_LANGUAGE', 'CURRENCY']

/** The bar at the top of a screen, with a back button and the title. */
export function AppHeader({
  route,
  backgroundColor,
  previousRouteName,
  progress,
  renderCenter,
}: AppHeaderProps) {
  const { top } = useSafeAreaInsets()
  const { screenNameTitle } = useAppHeader(route.name)
  const headerStyles = useHeaderAnimation(progress, previousRouteName)
  // While another screen covers this one, the header stays mounted but must not receive presses or focus.
  const isCovered = !useIsFocused()

  const defaultParams: HeaderParams = { leftIcon: route.name === 'MENU' ? 'close' : 'arrow_left' }
  const params: HeaderParams = route.params ?? defaultParams
  const title = params.title || screenNameTitle
  const hasBack = !ROUTES_WITHOUT_BACK.includes(route.name)

  const leave = () => {
    goBack()
    if (params.isChat === true) ChatProviderService.show()
  }
  // If the chat opened this screen, the device's back button returns to the chat. While the chat is open
  // beside this screen, on tablets, the button must close the chat instead.
  const isChatClosed = useAppSelector(getChatModalStatus) === CHAT_MODAL_STATUS.CLOSE
  useBackPress(params.isChat === true && !isCovered && isChatClosed, leave)

  return (
    <Animated.View
      {...(isCovered && hiddenContentProps)}
      style={[{ backgroundColor }, headerStyles.bar]}
    >
      <Animated.View style={headerStyles.content}>
        <Background
          source={RESOURCES.BACKGROUND.AUTHENTICATION_HEADER_BACKGROUND}
          style={[styles.bar, isTablet ? { paddingTop: top } : getPhoneBarStyle(top)]}
        >
          {params.isLeftTitle ? (
            <Text type="h3" accessibilityRole="header" style={styles.leftTitle}>
              {title}
            </Text>
          ) : (
            <View style={styles.row}>
              <Iconography
                {...BUTTON}
                name={params.leftIcon ?? 'arrow_left'}
                backgroundColor={hasBack ? COLORS.NEUTRAL0 : COLORS.TRANSPARENT}
                iconColor={hasBack ? COLORS.PRIMARY70 : COLORS.TRANSPARENT}
                onPress={leave}
              />
              {renderCenter ?? (
                <Text
                  type="h3"
                  centered
                  numberOfLines={2}
                  accessibilityRole={title === '' ? undefined : 'header'}
                  style={styles.title}
                >
                  {title}
                </Text>
              )}
              <Iconography
                {...BUTTON}
                name={params.rightIcon ?? 'arrow_left'}
                backgroundColor={COLORS.TRANSPARENT}
                iconColor={COLORS.TRANSPARENT}
              />
            </View>
          )}
        </Background>
      </Animated.View>
    </Animated.View>
  )
}

const isTablet = DeviceScale.isTablet()
const BUTTON = { size: normalize(35), iconSize: normalize(20), borderRadius: normalize(35) / 2 }

const getPhoneBarStyle = (top: number) => ({
  minHeight: SPACING.SPACING_24 * 2 + (top && top + SPACING.SPACING_H_2 / 2),
  paddingTop: top + SPACING.SPACING_H_6,
  paddingBottom: SPACING.SPACING_H_6,
})

const styles = StyleSheet.create({
  bar: {
    justifyContent: 'flex-end',
    paddingHorizontal: isTablet ? CONTAINER_SIZE.DASH_BOARD_PADDING : SPACING.SPACING_16,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // Has the same height as `ToolBar` on tablets, so that the titles and back buttons of both line up.
    minHeight: isTablet ? CONTAINER_SIZE.HEADER_HEIGHT : undefined,
  },
  title: {
    flexShrink: 1,
    width: SCALEWIDTH(100) - SPACING.SPACING_32 * 3,
    // `SPACING_H_24` becomes smaller in a low window. The minimum keeps the title from being cut off.
    lineHeight: Math.max(SPACING.SPACING_H_24, SPACING.SPACING_24),
  },
  leftTitle: { lineHeight: isTablet ? CONTAINER_SIZE.HEADER_HEIGHT : BUTTON.size },
})
