import type { RefObject } from 'react'
import type { TextInputInstance } from 'react-native'

/** A phone would bring up its keyboard over the messages. */
export function useReadyToType(_field: RefObject<TextInputInstance | null>, _isSeen: boolean) {}
