/*
 * Extends the footer's background below its content by the bottom safe area inset, so that the
 * buttons stay above it.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { formStyles } from './formStyles'

export function FormFooter({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets()

  return (
    <View style={[formStyles.footer, { paddingBottom: bottom }]}>
      <View style={formStyles.footerColumn}>{children}</View>
    </View>
  )
}
