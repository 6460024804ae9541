import type { ViewStyle } from 'react-native'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { INPUT_HEIGHT } from './inputHeight'

/** The frame of a form field. */
export const FIELD_FRAME: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: SPACING.SPACING_8,
  height: INPUT_HEIGHT,
  marginBottom: SPACING.SPACING_16,
  paddingHorizontal: SPACING.SPACING_12,
  borderWidth: 1,
  borderRadius: SPACING.SPACING_12,
  borderColor: COLORS.NEUTRAL20,
  backgroundColor: COLORS.NEUTRAL0,
}
