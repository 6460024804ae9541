import type { ViewStyle } from 'react-native'
import DeviceScale, { CONTAINER_SIZE, SPACING } from './deviceScale'

const column = (maxWidth?: number): ViewStyle => ({ alignSelf: 'center', width: '100%', maxWidth })

const MARGINS = 2 * SPACING.SPACING_16

/** What a screen shows stands in a column in the middle, so that it stays readable in a wide window. */
export const COLUMN = {
  PAGE: column(CONTAINER_SIZE.AUTHENTICATION_AREA_TABLET),
  /** As wide as the page's, with the margins beside it. */
  PAGE_AND_MARGINS: column(CONTAINER_SIZE.AUTHENTICATION_AREA_TABLET + MARGINS),
  /** Of the steps in which money is recorded and divided. */
  FORM_AND_MARGINS: column(
    DeviceScale.isTablet() ? CONTAINER_SIZE.ADD_TRANSACTION_WIDTH + MARGINS : undefined,
  ),
}
