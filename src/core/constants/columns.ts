import type { ViewStyle } from 'react-native'
import DeviceScale, { CONTAINER_SIZE, SPACING } from './deviceScale'

const createColumn = (maxWidth?: number): ViewStyle => ({
  alignSelf: 'center',
  width: '100%',
  maxWidth,
})

const MARGINS = 2 * SPACING.SPACING_16

/** Styles that centre a screen's content and limit its width, so that it stays readable in a wide window. */
export const COLUMN = {
  PAGE: createColumn(CONTAINER_SIZE.AUTHENTICATION_AREA_TABLET),
  /** For containers that add the page margins as padding. */
  PAGE_AND_MARGINS: createColumn(CONTAINER_SIZE.AUTHENTICATION_AREA_TABLET + MARGINS),
  /** For the forms that split a bill or an income. */
  FORM_AND_MARGINS: createColumn(
    DeviceScale.isTablet() ? CONTAINER_SIZE.ADD_TRANSACTION_WIDTH + MARGINS : undefined,
  ),
}
