import { flushSync } from 'react-dom'
import { ScrollView, View, type ViewStyle } from 'react-native'
import type { ScrollEvent, StickyHeaderProps } from './ListScroll'

export const ListScrollView = ScrollView

/** Enough for who goes on by keys. */
export const AHEAD = 0.2

/** The browser moves the headers by itself, and shows no frame before the rows for it are there. */
export const useListScroll = (onScroll: (event: ScrollEvent) => void) => ({
  scrolled: undefined,
  onScroll: (event: ScrollEvent) => flushSync(() => onScroll(event)),
})

export const StickyHeader = ({ children }: StickyHeaderProps) => (
  <View style={sticky}>{children}</View>
)

const stickyInBrowser = { position: 'sticky', top: 0, zIndex: 1 }
const sticky = stickyInBrowser as ViewStyle
