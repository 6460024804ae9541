import type { TextInputProps } from 'react-native'

/** A phone's keyboard makes new lines: there is a button to send. */
export const sendKey = (_onSend: () => void): Pick<TextInputProps, 'onKeyPress'> => ({})
