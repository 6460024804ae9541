import type { RefObject } from 'react'
import type { TextInputInstance } from 'react-native'

type Field = RefObject<TextInputInstance | null>

// On a phone, focusing the field would open the keyboard above the messages.

export function focusComposer(_field: Field) {}

export function useComposerFocus(_field: Field, _isSeen: boolean) {}
