import { COLORS, normalize } from '@/core/constants'

/** The size of a round button in a toolbar. */
export const TOOLBAR_BUTTON_SIZE = normalize(35)
export const TOOLBAR_ICON_SIZE = normalize(20)

/**
 * Returns the colours of a toolbar button. A button is highlighted while its options are in use,
 * such as an active filter.
 */
export const getToolbarButtonStyle = (
  isHighlighted: boolean,
  backgroundColor: string = COLORS.NEUTRAL0,
) => ({
  borderWidth: 1,
  borderColor: isHighlighted ? COLORS.PRIMARY50 : COLORS.NEUTRAL10,
  backgroundColor: isHighlighted ? COLORS.PRIMARY10 : backgroundColor,
})
