import type { ViewStyle } from 'react-native'
import { CONTAINER_SIZE, normalize, SPACING } from './deviceScale'

/** Centres an element and limits its width. Phones need the limit too, because they can be rotated. */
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
  /** For low windows, where a form shows three cards per row instead of two. */
  WIDE_FORM_AND_MARGINS: createColumn(1.5 * CONTAINER_SIZE.ADD_TRANSACTION_WIDTH + MARGINS),
  /** For sheets that open at the bottom of the window. */
  SHEET: createColumn(normalize(600)),
}
