import { Platform, StyleSheet, useWindowDimensions } from 'react-native'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { scaleDown } from '@/core/constants/windowScale'

/** In design units: on a tablet the chat is a panel that floats over the app, at the top right. */
const CHAT_PROVIDER_WIDTH = 480
const CHAT_PROVIDER_HEIGHT = 698

/** From the right and the top edge of the window. */
const MARGIN = 32

/**
 * Where the panel floats. Unlike everything else it follows the window, which is zoomed, turned or made
 * smaller while the app runs: outside of it nobody could write or close the chat.
 */
export function useChatPanel() {
  const window = useWindowDimensions()
  const width = Math.min(normalize(CHAT_PROVIDER_WIDTH), window.width)
  return {
    top: MARGIN * scaleDown(window),
    right: Math.min(normalize(MARGIN), (window.width - width) / 2),
    width,
    height: CHAT_PROVIDER_HEIGHT * scaleDown(window),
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
