import type { TextInputProps } from 'react-native'

/** Returns no props: on a phone, Enter starts a new line, and a button sends the message. */
export const getSendKeyProps = (_onSend: () => void): Pick<TextInputProps, 'onKeyPress'> => ({})
