import { COLORS, normalize } from '@/core/constants'

/** The round buttons of a bar. */
export const BUTTON_SIZE = normalize(35)
export const ICON_SIZE = normalize(20)

/** A button whose content is in use stands out. */
export const buttonLook = (isHighlighted: boolean, backgroundColor: string = COLORS.NEUTRAL0) => ({
  borderWidth: 1,
  borderColor: isHighlighted ? COLORS.PRIMARY50 : COLORS.NEUTRAL10,
  backgroundColor: isHighlighted ? COLORS.PRIMARY10 : backgroundColor,
})
