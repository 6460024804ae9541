import { createRef } from 'react'
import type { InputToolbarHandle } from './InputToolbar'

/** The composer that all screens of the chat share. */
export const composerRef = createRef<InputToolbarHandle>()
