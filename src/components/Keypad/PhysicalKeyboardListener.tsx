import { useRef } from 'react'
import { StyleSheet, TextInput } from 'react-native'
import { type KeyMappingOptions, useKeyMapping } from './useKeyMapping'

export interface PhysicalKeyboardListenerProps extends KeyMappingOptions {
  onEnter: () => void
  onEscape: () => void
}

/** An empty text field does not report the Backspace key, so the field always contains this text. */
const FILLER = '0'.repeat(500)

/**
 * Lets users type on a physical keyboard while a keypad is open. Phones and tablets send keys only to a
 * focused text field, so this component renders an invisible one.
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
