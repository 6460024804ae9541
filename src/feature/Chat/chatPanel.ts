import { Platform, StyleSheet } from 'react-native'
import { COLORS } from '@/core/constants/colors'
import DeviceScale, { normalize, SCREEN_WIDTH, SPACING } from '@/core/constants/deviceScale'

/** In design units: on a tablet the chat is a panel that floats over the app, at the top right. */
const CHAT_PROVIDER_WIDTH = 480
const CHAT_PROVIDER_HEIGHT = 698

/** From the right and the top edge of the window. */
const MARGIN = 32

/** Around the panel, for its shadow. */
const ROOM = 5

const panel = {
  width: normalize(CHAT_PROVIDER_WIDTH),
  height: normalize(CHAT_PROVIDER_HEIGHT, true),
}

/** On a phone the chat fills the sheet: its frame has no style of its own. */
export const styles = StyleSheet.create({
  wrapperContainer: DeviceScale.isTablet()
    ? {
        width: normalize(CHAT_PROVIDER_WIDTH + ROOM),
        height: normalize(CHAT_PROVIDER_HEIGHT + ROOM, true),
        marginLeft: SCREEN_WIDTH - normalize(MARGIN) - panel.width,
        marginTop: normalize(MARGIN, true),
        padding: SPACING.SPACING_2,
      }
    : {},
  container: {
    ...panel,
    marginLeft: SPACING.SPACING_2,
    borderRadius: SPACING.SPACING_12,
    backgroundColor: COLORS.TRANSPARENT,
    ...Platform.select({
      android: { borderWidth: 2, borderColor: COLORS.NEUTRAL20 },
      default: { boxShadow: `0 2px 4px ${COLORS.NEUTRAL40}40` },
    }),
  },
})
