import { StyleSheet } from 'react-native'
import { COLORS } from '@/core/constants/colors'
import DeviceScale, { CONTAINER_SIZE, SPACING } from '@/core/constants/deviceScale'

const SIDE = SPACING.SPACING_16

const column = {
  alignSelf: 'center',
  width: '100%',
  // On tablets, some forms are in a panel that is narrower than this.
  maxWidth: DeviceScale.isTablet()
    ? CONTAINER_SIZE.AUTHENTICATION_AREA_TABLET + 2 * SIDE
    : undefined,
  paddingHorizontal: SIDE,
} as const

export const formStyles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1 },
  column: { ...column, flexGrow: 1 },
  footer: { backgroundColor: COLORS.NEUTRAL0 },
  footerColumn: { ...column, paddingVertical: SPACING.SPACING_8 },
})
