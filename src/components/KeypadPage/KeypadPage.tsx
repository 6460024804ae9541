import { type ComponentRef, type ReactNode, useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { MAX_KEYPAD_SHARE } from '@/components/Keypad/keypadHeight'
import { getNumericKeyboardHeight } from '@/components/NumericKeyboard/keyboardHeight'
import {
  NumericKeyboard,
  type NumericKeyboardProps,
} from '@/components/NumericKeyboard/NumericKeyboard'
import { SPACING } from '@/core/constants/deviceScale'
import { useIsWindowLow } from '@/core/utils/useIsWindowLow'
import { ScrollToFieldContext } from './ScrollToFieldContext'

interface KeypadPageProps {
  /** Each `KeypadField` in the content must call `useScrollIntoView`. */
  children: ReactNode
  /** Always visible below the content, except in a low window while the keypad is open. */
  footer?: ReactNode
  /** The props of the keypad. Omit them to hide it. */
  keypad?: NumericKeyboardProps
}

/** A scrollable page with fields for amounts, and a numeric keypad that does not cover them. */
export function KeypadPage({ children, footer, keypad }: KeypadPageProps) {
  const frame = useRef<ComponentRef<typeof View>>(null)
  const list = useRef<ComponentRef<typeof ScrollView>>(null)
  const scrollOffset = useRef(0)
  const isLowWindow = useIsWindowLow()

  const scrollToField = (field: ComponentRef<typeof View>) =>
    frame.current?.measureInWindow((_x, top, _width, height) =>
      field.measureInWindow((_fieldX, fieldTop, _fieldWidth, fieldHeight) => {
        const above = fieldTop - MARGIN - top
        const below = fieldTop + fieldHeight + MARGIN - (top + height)
        const distance = above < 0 ? above : Math.max(below, 0)
        if (distance) list.current?.scrollTo({ y: scrollOffset.current + distance })
      }),
    )

  return (
    <View style={styles.page}>
      <View
        style={[
          styles.page,
          keypad && [styles.aboveKeypad, { marginBottom: getNumericKeyboardHeight() }],
        ]}
      >
        <View ref={frame} collapsable={false} style={styles.page}>
          <ScrollView
            ref={list}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            scrollEventThrottle={16}
            onScroll={({ nativeEvent }) => {
              scrollOffset.current = nativeEvent.contentOffset.y
            }}
            contentContainerStyle={styles.content}
          >
            <ScrollToFieldContext value={scrollToField}>{children}</ScrollToFieldContext>
          </ScrollView>
        </View>
        {!(keypad && isLowWindow) && footer}
      </View>
      {keypad && <NumericKeyboard {...keypad} />}
    </View>
  )
}

/** Keeps this distance between the edited field and the edges of the visible content. */
const MARGIN = SPACING.SPACING_8

const styles = StyleSheet.create({
  page: { flex: 1 },
  // In a low window, the keypad leaves only this part of the page visible.
  aboveKeypad: { minHeight: `${(1 - MAX_KEYPAD_SHARE) * 100}%` },
  content: { flexGrow: 1 },
})
