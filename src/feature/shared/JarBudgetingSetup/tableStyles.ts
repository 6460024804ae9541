import { StyleSheet } from 'react-native'
import { SCALEWIDTH, SPACING } from '@/core/constants'

/** The styles of the columns, shared by the header and the rows. */
export const tableStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_4,
    paddingHorizontal: SPACING.SPACING_8,
  },
  jar: { alignItems: 'center', width: SCALEWIDTH(15) },
  half: { flex: 1 },
  whole: { flex: 2 },
})
