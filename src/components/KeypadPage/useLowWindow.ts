import { useWindowDimensions } from 'react-native'

/** A phone on its side, or a computer's page at twice its size: a keypad leaves room for little else. */
export const useLowWindow = () => useWindowDimensions().height < 560
