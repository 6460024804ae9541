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
  /** Stays visible below the fields and above the keyboard. */
  footer?: ReactNode
  /** The style of the column of fields. */
  style?: StyleProp<ViewStyle>
  onScroll?: ScrollViewProps['onScroll']
}

/** The space for the error message below a field. */
const ERROR_MESSAGE_HEIGHT = SPACING.SPACING_32

/** A scrollable column of fields that the keyboard does not cover. Tapping outside a field hides the keyboard. */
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
