/*
 * Draws the tab bar in layers: the curved background, the row of tabs and, on top, the chat
 * button. Each tab press is first emitted as an event that listeners can prevent, and only then
 * leads to navigation. The measured layout feeds the width back into the background and the height
 * to the navigator's callback.
 */
import {
  BottomTabBarHeightCallbackContext,
  type BottomTabBarProps,
} from '@react-navigation/bottom-tabs'
import { use, useState } from 'react'
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import DeviceScale, { SCREEN_WIDTH } from '@/core/constants/deviceScale'
import { BOTTOM_TAB } from '@/core/navigation/routes'
import { ChatButton } from './ChatButton'
import { TabBarBackground } from './TabBarBackground'
import { TabButton } from './TabButton'
import { TAB_BAR_SIZE } from './tabBarSize'

/**
 * `containerStyles` is applied last, so it can override even the computed height.
 */
export interface BottomBarProps extends BottomTabBarProps {
  containerStyles?: StyleProp<ViewStyle>
}

/** The tab bar, with the chat button in the middle. */
export function BottomBar({ state, descriptors, navigation, containerStyles }: BottomBarProps) {
  const { bottom } = useSafeAreaInsets()
  // The screen width serves for the first drawing, until the layout is measured.
  const [width, setWidth] = useState(SCREEN_WIDTH)
  const reportHeight = use(BottomTabBarHeightCallbackContext)
  // The safe area inset is added to the bar and to the band, whose padding then keeps the tabs
  // above it.
  const height = TAB_BAR_SIZE.HEIGHT + bottom

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    setWidth(nativeEvent.layout.width)
    // The context may hold no callback, hence the optional call.
    reportHeight?.(nativeEvent.layout.height)
  }

  // With `box-none` the bar itself takes no touches, so those beside its children reach the
  // content behind it.
  return (
    <View
      pointerEvents="box-none"
      onLayout={measure}
      style={[styles.bar, { height }, containerStyles]}
    >
      <TabBarBackground width={width} height={height} />
      <View style={[styles.band, { height: TAB_BAR_SIZE.BAND + bottom, paddingBottom: bottom }]}>
        <View accessibilityRole="tablist" style={styles.tabs}>
          {state.routes.map((route, index) => {
            // This route has no screen. It only reserves the space for the chat button.
            if (route.name === BOTTOM_TAB.EMPTY) return <View key={route.key} style={styles.gap} />

            // `index` counts the empty route too, which keeps it comparable with `state.index`.
            const isFocused = index === state.index
            const options = descriptors[route.key]?.options
            const handlePress = () => {
              // The event is sent even for the open tab, so that its listeners hear a repeated
              // press.
              const event = navigation.emit({
                type: 'tabPress',
                target: route.key,
                canPreventDefault: true,
              })
              if (!isFocused && !event.defaultPrevented) {
                navigation.navigate(route.name, route.params)
              }
            }
            return (
              <TabButton
                key={route.key}
                routeName={route.name}
                isFocused={isFocused}
                accessibilityLabel={options?.tabBarAccessibilityLabel}
                testID={options?.tabBarButtonTestID}
                onPress={handlePress}
                onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
              />
            )
          })}
        </View>
      </View>
      <ChatButton />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { width: '100%' },
  band: { position: 'absolute', bottom: 0, width: '100%', alignItems: 'center' },
  tabs: { flex: 1, flexDirection: 'row', width: DeviceScale.isTablet() ? '80%' : '100%' },
  gap: { width: '25%' },
})
