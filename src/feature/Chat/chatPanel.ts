import { Platform, StyleSheet, useWindowDimensions } from 'react-native'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { getTabletHeightScale } from '@/core/constants/windowScale'

/** The size of the panel that contains the chat on a tablet, in design units. */
const CHAT_PROVIDER_WIDTH = 480
const CHAT_PROVIDER_HEIGHT = 698

/** The distance to the top and right edges of the window, in design units. */
const PANEL_MARGIN = 32

/**
 * Returns the position and size of the chat panel on a tablet. They are calculated again when the
 * window changes. Otherwise, the composer and the close button could end up outside a smaller
 * window.
 */
export function useChatPanelFrame() {
  const window = useWindowDimensions()
  const width = Math.min(normalize(CHAT_PROVIDER_WIDTH), window.width)
  return {
    top: PANEL_MARGIN * getTabletHeightScale(window),
    right: Math.min(normalize(PANEL_MARGIN), (window.width - width) / 2),
    width,
    height: CHAT_PROVIDER_HEIGHT * getTabletHeightScale(window),
  }
}

export const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    overflow: 'hidden',
    borderRadius: SPACING.SPACING_12,
    backgroundColor: COLORS.TRANSPARENT,
    ...Platform.select({
      android: { borderWidth: 2, borderColor: COLORS.NEUTRAL20 },
      default: { boxShadow: `0 2px 4px ${COLORS.NEUTRAL40}40` },
    }),
  },
})
