import { flushSync } from 'react-dom'
import { ScrollView, View, type ViewStyle } from 'react-native'
import type { ScrollEvent, StickyHeaderProps } from './ListScroll'

export const ListScrollView = ScrollView

/** Just enough for moving through the rows with the keyboard. */
export const RENDER_AHEAD = 0.2

/** Browsers move the headers themselves. `flushSync` renders the new rows before the next frame. */
export const useListScroll = (onScroll: (event: ScrollEvent) => void) => ({
  scrolled: undefined,
  onScroll: (event: ScrollEvent) => flushSync(() => onScroll(event)),
})

export const StickyHeader = ({ children }: StickyHeaderProps) => (
  <View style={sticky}>{children}</View>
)

const stickyInBrowser = { position: 'sticky', top: 0, zIndex: 1 }
const sticky = stickyInBrowser as ViewStyle
