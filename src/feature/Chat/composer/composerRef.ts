import { createRef } from 'react'
import type { InputToolbarHandle } from './InputToolbar'

/** The one composer, below all screens of the chat. */
export const composerRef = createRef<InputToolbarHandle>()
