import type { ViewStyle } from 'react-native'
import { CONTAINER_SIZE, normalize, SPACING } from './deviceScale'

/**
 * Limits the width on phones too: a phone can be rotated, and a browser window that started narrow keeps the phone
 * layout when it is widened.
 */
const createColumn = (maxWidth: number): ViewStyle => ({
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
  FORM_AND_MARGINS: createColumn(CONTAINER_SIZE.ADD_TRANSACTION_WIDTH + MARGINS),
  /** For a form with three cards per row instead of two, because the window is low. */
  WIDE_FORM_AND_MARGINS: createColumn(1.5 * CONTAINER_SIZE.ADD_TRANSACTION_WIDTH + MARGINS),
  /** For sheets at the bottom of the window. */
  SHEET: createColumn(normalize(600)),
}
