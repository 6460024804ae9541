import { useBottomTabBarHeight } from '@react-navigation/bottom-tabs'
import type { ReactNode } from 'react'
import { View } from 'react-native'

/** Keeps content that does not scroll above the tab bar. In a low window, the chat button would cover it. */
export function TabBarInsetView({ children }: { children: ReactNode }) {
  const paddingBottom = useBottomTabBarHeight()
  return <View style={{ flex: 1, paddingBottom }}>{children}</View>
}
