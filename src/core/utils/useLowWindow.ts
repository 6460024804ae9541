import { useWindowDimensions } from 'react-native'

/** A phone on its side, or a computer's page at twice its size: height is dear. */
export const useLowWindow = () => useWindowDimensions().height < 560
