import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { PressGroupContext } from '@/components/Touchable/PressGroupContext'
import { COLORS } from '@/core/constants/colors'
import { COLUMN } from '@/core/constants/columns'
import { SPACING } from '@/core/constants/deviceScale'
import { useBackPress } from '@/core/platform/useBackPress'
import { catchPressProps } from './catchPressProps'
import { getKeypadHeight, MAX_KEYPAD_SHARE } from './keypadHeight'
import {
  PhysicalKeyboardListener,
  type PhysicalKeyboardListenerProps,
} from './PhysicalKeyboardListener'

interface KeypadPanelProps extends PhysicalKeyboardListenerProps {
  height: number
  /** The height on tablets inside the transaction form, which is smaller than the screen. */
  heightInTabletForm: number
  children: ReactNode
}

/** A panel for the keys of a keypad. It covers the bottom of its parent, like the on-screen keyboard. */
export function KeypadPanel({
  height,
  heightInTabletForm,
  children,
  ...keyboard
}: KeypadPanelProps) {
  // The device's back button closes the keypad before it leaves the screen.
  useBackPress(true, keyboard.onEscape)

  return (
    <View
      {...catchPressProps}
      style={[styles.panel, { height: getKeypadHeight(height, heightInTabletForm) }]}
    >
      <PhysicalKeyboardListener {...keyboard} />
      <View style={styles.keys}>
        <PressGroupContext value="keypad">{children}</PressGroupContext>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    maxHeight: `${MAX_KEYPAD_SHARE * 100}%`,
    padding: SPACING.SPACING_4,
    backgroundColor: COLORS.NEUTRAL10,
    boxShadow: '0 -4px 16px rgba(31, 41, 51, 0.12)',
  },
  /** Limits the width of the keys in a wide window. */
  keys: { ...COLUMN.PAGE, flex: 1 },
})
