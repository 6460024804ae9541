import { StatusBar } from 'expo-status-bar'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { COLORS } from '@/core/constants/colors'

interface SafeAreaViewProviderProps {
  children?: ReactNode
  insetsTop?: boolean
  insetsBottom?: boolean
  insetsBoth?: boolean
}

/**
 * The outermost view of a screen. It can add padding to keep the content clear of the status bar and the
 * lower edge of the device.
 */
export function SafeAreaViewProvider({
  children,
  insetsTop = false,
  insetsBottom = false,
  insetsBoth = false,
}: SafeAreaViewProviderProps) {
  const insets = useSafeAreaInsets()

  return (
    <View
      style={[
        styles.screen,
        (insetsTop || insetsBoth) && { paddingTop: insets.top },
        (insetsBottom || insetsBoth) && { paddingBottom: insets.bottom },
      ]}
    >
      <StatusBar style="dark" animated />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.NEUTRAL0 },
})
