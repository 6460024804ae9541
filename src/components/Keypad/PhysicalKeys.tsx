import { useRef } from 'react'
import { StyleSheet, TextInput } from 'react-native'
import { type TypedKeys, useTypedKeys } from './useTypedKeys'

export interface PhysicalKeysProps extends TypedKeys {
  onEnter: () => void
  /** Android takes this key for its back button, iOS keeps it to itself. */
  onEscape: () => void
}

/** Eaten up by the Backspace key, which is not heard in an empty field. */
const SUPPLY = '0'.repeat(500)

/**
 * Takes what is typed on a physical keyboard while a keypad shows. A device gives keys only to a text
 * field, so there is one that nobody sees.
 */
export function PhysicalKeys(props: PhysicalKeysProps) {
  const { type } = useTypedKeys(props)
  const text = useRef(SUPPLY)

  const follow = (next: string) => {
    const added = next.length - text.current.length
    text.current = next
    const names = added > 0 ? next.slice(-added) : Array<string>(-added).fill('Backspace')
    for (const name of names) type(name)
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
      defaultValue={SUPPLY}
      submitBehavior="submit"
      onChangeText={follow}
      onSubmitEditing={props.onEnter}
      style={styles.unseen}
    />
  )
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, opacity: 0 },
})
