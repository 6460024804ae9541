import { useBottomTabBarHeight } from '@react-navigation/bottom-tabs'
import type { ReactNode } from 'react'
import { View } from 'react-native'

/** Adds padding to a screen that does not scroll, so that the tab bar does not cover its content. */
export function TabBarInsetView({ children }: { children: ReactNode }) {
  const paddingBottom = useBottomTabBarHeight()
  return <View style={{ flex: 1, paddingBottom }}>{children}</View>
}
