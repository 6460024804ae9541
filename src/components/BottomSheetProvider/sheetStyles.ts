import { StyleSheet, type ViewStyle } from 'react-native'
import { COLORS } from '@/core/constants/colors'
import { COLUMN } from '@/core/constants/columns'
import DeviceScale, { normalize, pxScale, SPACING } from '@/core/constants/deviceScale'
import type { SheetType } from './sheetDefinitions'

interface SheetStyles {
  /** Positions the sheet in the window. */
  place: ViewStyle
  sheet: ViewStyle
  backdropColor: string
}

/** Full-height panels render their own header and move their content above the keyboard themselves. */
export const isFullHeightPanel = (type: SheetType) =>
  type === 'transactionStep' || type === 'addExchangeRateCurrencies'

const CORNER = SPACING.SPACING_20

const styles = StyleSheet.create({
  bottom: { justifyContent: 'flex-end', alignItems: 'center' },
  bottomSheet: {
    ...COLUMN.SHEET,
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
  },
  side: { alignItems: 'flex-end', padding: normalize(60) },
  sideSheet: {
    width: normalize(480),
    borderRadius: CORNER,
    boxShadow: '0 4px 24px rgba(31, 41, 51, 0.16)',
  },
  centre: { alignItems: 'center', paddingVertical: pxScale.hp(60) },
  centreSheet: { width: pxScale.wp(480), borderRadius: CORNER },
})

const BOTTOM: SheetStyles = {
  place: styles.bottom,
  sheet: styles.bottomSheet,
  backdropColor: COLORS.BACK_DROP,
}

/** On tablets, the sheet opens beside the list that it filters or sorts. The list stays fully visible. */
const SIDE: SheetStyles = {
  place: styles.side,
  sheet: styles.sideSheet,
  backdropColor: COLORS.TRANSPARENT,
}

const CENTRE: SheetStyles = {
  place: styles.centre,
  sheet: styles.centreSheet,
  backdropColor: COLORS.BACK_DROP,
}

export function getSheetStyles(type: SheetType): SheetStyles {
  if (!DeviceScale.isTablet()) return BOTTOM
  if (type === 'sort' || type === 'filter') return SIDE
  return type === 'addExchangeRateCurrencies' ? CENTRE : BOTTOM
}
