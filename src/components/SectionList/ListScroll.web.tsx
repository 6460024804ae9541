import { flushSync } from 'react-dom'
import { ScrollView, View, type ViewStyle } from 'react-native'
import type { ScrollEvent, StickyHeaderProps } from './ListScroll'

export const ListScrollView = ScrollView

/** Renders a few rows more than are visible, so that Tab can reach the next one. */
export const RENDER_AHEAD = 0.2

/** Browsers keep the headers in place themselves. `flushSync` renders new rows before the next frame. */
export const useListScroll = (onScroll: (event: ScrollEvent) => void) => ({
  scrolled: undefined,
  onScroll: (event: ScrollEvent) => flushSync(() => onScroll(event)),
})

export const StickyHeader = ({ children }: StickyHeaderProps) => (
  <View style={sticky}>{children}</View>
)

const stickyInBrowser = { position: 'sticky', top: 0, zIndex: 1 }
const sticky = stickyInBrowser as ViewStyle
