import { useBottomTabBarHeight } from '@react-navigation/bottom-tabs'
import type { ReactNode } from 'react'
import { View } from 'react-native'

/** Holds what does not scroll, and would otherwise lie behind the chat button in a low window. */
export function AboveTabs({ children }: { children: ReactNode }) {
  const paddingBottom = useBottomTabBarHeight()
  return <View style={{ flex: 1, paddingBottom }}>{children}</View>
}
