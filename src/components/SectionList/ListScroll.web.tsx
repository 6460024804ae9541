import { flushSync } from 'react-dom'
import { ScrollView, View, type ViewStyle } from 'react-native'
import type { ScrollEvent, StickyHeaderProps } from './ListScroll'

export const ListScrollView = ScrollView

/** Also renders a few rows above and below the visible ones, so that the Tab key can reach them. */
export const RENDER_AHEAD = 0.2

/**
 * Uses `flushSync` to render new rows before the browser draws the next frame. No scroll offset is needed,
 * because sticky headers are a feature of browsers.
 */
export const useListScroll = (onScroll: (event: ScrollEvent) => void) => ({
  scrollOffset: undefined,
  onScroll: (event: ScrollEvent) => flushSync(() => onScroll(event)),
})

export const StickyHeader = ({ children }: StickyHeaderProps) => (
  <View style={sticky}>{children}</View>
)

const stickyInBrowser = { position: 'sticky', top: 0, zIndex: 1 }
const sticky = stickyInBrowser as ViewStyle
