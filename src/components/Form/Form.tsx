import { type ReactNode, useState } from 'react'
import { type ScrollViewProps, type StyleProp, View, type ViewStyle } from 'react-native'
import { KeyboardAwareScrollView, KeyboardStickyView } from 'react-native-keyboard-controller'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { SPACING } from '@/core/constants/deviceScale'
import { useKeyboardAvoidingMode } from '@/core/platform/keyboard'
import { FormFooter } from './FormFooter'
import { formStyles } from './formStyles'

export interface FormProps {
  children: ReactNode
  /** Always visible, even while the keyboard is open. */
  footer?: ReactNode
  style?: StyleProp<ViewStyle>
  onScroll?: ScrollViewProps['onScroll']
}

/** Keeps this much space above the keyboard, so that a field's error message is visible. */
const ERROR_MESSAGE_HEIGHT = SPACING.SPACING_32

/**
 * A scrollable form. It keeps the focused field above the keyboard and hides the keyboard when the user taps
 * outside the fields.
 */
export function Form({ children, footer, style, onScroll }: FormProps) {
  const { bottom } = useSafeAreaInsets()
  const [footerHeight, setFooterHeight] = useState(0)
  useKeyboardAvoidingMode(true)

  return (
    <View style={formStyles.screen}>
      <KeyboardAwareScrollView
        bottomOffset={footerHeight + ERROR_MESSAGE_HEIGHT}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        onScroll={onScroll}
        contentContainerStyle={formStyles.content}
      >
        <View style={[formStyles.column, style]}>{children}</View>
      </KeyboardAwareScrollView>
      {footer && (
        <KeyboardStickyView
          offset={{ opened: bottom }}
          onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
        >
          <FormFooter>{footer}</FormFooter>
        </KeyboardStickyView>
      )}
    </View>
  )
}
