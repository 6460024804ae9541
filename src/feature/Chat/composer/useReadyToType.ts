import type { RefObject } from 'react'
import type { TextInputInstance } from 'react-native'

type Field = RefObject<TextInputInstance | null>

// A phone would bring up its keyboard over the messages.

export function getReadyToType(_field: Field) {}

export function useReadyToType(_field: Field, _isSeen: boolean) {}
