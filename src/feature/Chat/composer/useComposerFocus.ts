import type { RefObject } from 'react'
import type { TextInputInstance } from 'react-native'

type Field = RefObject<TextInputInstance | null>

// These functions do nothing in the native app, because focusing the field would open the keyboard
// over the messages.

export function focusComposer(_field: Field) {}

export function useComposerFocus(_field: Field, _isSeen: boolean) {}
