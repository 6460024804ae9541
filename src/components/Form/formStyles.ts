/*
 * Lays out the form's screen, content and footer, and lets short content grow to the full height.
 */
import { StyleSheet } from 'react-native'
import { COLORS } from '@/core/constants/colors'
import { COLUMN } from '@/core/constants/columns'
import { SPACING } from '@/core/constants/deviceScale'

/**
 * Shared, so that content and footer line up.
 */
const column = { ...COLUMN.PAGE_AND_MARGINS, paddingHorizontal: SPACING.SPACING_16 }

export const formStyles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1 },
  column: { ...column, flexGrow: 1 },
  footer: { backgroundColor: COLORS.NEUTRAL0 },
  footerColumn: { ...column, paddingVertical: SPACING.SPACING_8 },
})
