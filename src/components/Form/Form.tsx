import { type ReactNode, useState } from 'react'
import { type ScrollViewProps, type StyleProp, View, type ViewStyle } from 'react-native'
import { KeyboardAwareScrollView, KeyboardStickyView } from 'react-native-keyboard-controller'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { SPACING } from '@/core/constants/deviceScale'
import { useRoomForKeyboard } from '@/core/platform/keyboard'
import { FormFooter } from './FormFooter'
import { formStyles } from './formStyles'

export interface FormProps {
  children: ReactNode
  /** Stays in sight below the fields, also above the keyboard. */
  footer?: ReactNode
  /** Of the column that holds the fields. */
  style?: StyleProp<ViewStyle>
  onScroll?: ScrollViewProps['onScroll']
}

/** Room for the message under a field. */
const BELOW_FIELD = SPACING.SPACING_32

/** A column of fields that scrolls clear of the keyboard; a touch beside them puts it away. */
export function Form({ children, footer, style, onScroll }: FormProps) {
  const { bottom } = useSafeAreaInsets()
  const [footerHeight, setFooterHeight] = useState(0)
  useRoomForKeyboard(true)

  return (
    <View style={formStyles.screen}>
      <KeyboardAwareScrollView
        bottomOffset={footerHeight + BELOW_FIELD}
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
