import type { RefObject } from 'react'
import type { TextInputInstance } from 'react-native'

type Field = RefObject<TextInputInstance | null>

// On a phone, focusing the field would open the keyboard above the messages.

export function getReadyToType(_field: Field) {}

export function useReadyToType(_field: Field, _isSeen: boolean) {}
