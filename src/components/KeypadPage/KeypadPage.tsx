import { type ComponentRef, type ReactNode, useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { KEYPAD_SHARE } from '@/components/Keypad/keypadHeight'
import { numericKeyboardHeight } from '@/components/NumericKeyboard/keyboardHeight'
import {
  NumericKeyboard,
  type NumericKeyboardProps,
} from '@/components/NumericKeyboard/NumericKeyboard'
import { SPACING } from '@/core/constants/deviceScale'
import { useLowWindow } from '@/core/utils/useLowWindow'
import { BringIntoSight } from './BringIntoSight'

interface KeypadPageProps {
  /** Scrolls. What is typed into calls `useKeptInSight`. */
  children: ReactNode
  /** Stays in sight below the list, also above the keypad unless the window is low. */
  footer?: ReactNode
  /** Shows while there is something to type. */
  keypad?: NumericKeyboardProps
}

/** A list of amounts that are typed on the numeric keypad; it ends above the keypad. */
export function KeypadPage({ children, footer, keypad }: KeypadPageProps) {
  const frame = useRef<ComponentRef<typeof View>>(null)
  const list = useRef<ComponentRef<typeof ScrollView>>(null)
  const scrolled = useRef(0)
  const isLowWindow = useLowWindow()

  const bringIntoSight = (field: ComponentRef<typeof View>) =>
    frame.current?.measureInWindow((_x, top, _width, height) =>
      field.measureInWindow((_fieldX, fieldTop, _fieldWidth, fieldHeight) => {
        const above = fieldTop - MARGIN - top
        const below = fieldTop + fieldHeight + MARGIN - (top + height)
        const distance = above < 0 ? above : Math.max(below, 0)
        if (distance) list.current?.scrollTo({ y: scrolled.current + distance })
      }),
    )

  return (
    <View style={styles.page}>
      <View
        style={[
          styles.page,
          keypad && [styles.aboveKeypad, { marginBottom: numericKeyboardHeight() }],
        ]}
      >
        <View ref={frame} collapsable={false} style={styles.page}>
          <ScrollView
            ref={list}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            scrollEventThrottle={16}
            onScroll={({ nativeEvent }) => {
              scrolled.current = nativeEvent.contentOffset.y
            }}
            contentContainerStyle={styles.content}
          >
            <BringIntoSight value={bringIntoSight}>{children}</BringIntoSight>
          </ScrollView>
        </View>
        {!(keypad && isLowWindow) && footer}
      </View>
      {keypad && <NumericKeyboard {...keypad} />}
    </View>
  )
}

/** Between a field and the edge that it was behind. */
const MARGIN = SPACING.SPACING_8

const styles = StyleSheet.create({
  page: { flex: 1 },
  // What the keypad leaves of a low window.
  aboveKeypad: { minHeight: `${(1 - KEYPAD_SHARE) * 100}%` },
  content: { flexGrow: 1 },
})
