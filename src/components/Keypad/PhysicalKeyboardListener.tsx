import { useRef } from 'react'
import { StyleSheet, TextInput } from 'react-native'
import { type KeyMappingOptions, useKeyMapping } from './useKeyMapping'

export interface PhysicalKeyboardListenerProps extends KeyMappingOptions {
  onEnter: () => void
  /** On Android, Escape acts as the back button. iOS does not report it. */
  onEscape: () => void
}

/** Filler text for the Backspace key to delete, because an empty field does not report that key. */
const FILLER = '0'.repeat(500)

/**
 * Reads keys from a physical keyboard while a keypad is open. Devices send keys only to a text field, so
 * this renders an invisible one.
 */
export function PhysicalKeyboardListener(props: PhysicalKeyboardListenerProps) {
  const { enterKey } = useKeyMapping(props)
  const text = useRef(FILLER)

  const handleChange = (next: string) => {
    const added = next.length - text.current.length
    text.current = next
    const names = added > 0 ? next.slice(-added) : Array<string>(-added).fill('Backspace')
    for (const name of names) enterKey(name)
  }

  return (
    <TextInput
      aria-hidden
      autoFocus
      showSoftInputOnFocus={false}
      disableKeyboardShortcuts
      autoCapitalize="none"
      autoComplete="off"
      autoCorrect={false}
      caretHidden
      contextMenuHidden
      defaultValue={FILLER}
      submitBehavior="submit"
      onChangeText={handleChange}
      onSubmitEditing={props.onEnter}
      style={styles.unseen}
    />
  )
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, opacity: 0 },
})
