import { useWindowDimensions } from 'react-native'

/** Whether the window has little height, as on a phone in landscape or in a browser that is zoomed to 200%. */
export const useIsWindowLow = () => useWindowDimensions().height < 560
