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

/** What the keys lead to is shown, and not under a header or the tab bar. */
export const keepClear = (above: number, below: number) => {
  const room = { scrollPaddingTop: above, scrollPaddingBottom: below }
  return room as ViewStyle
}

export const StickyHeader = ({ children }: StickyHeaderProps) => (
  <View style={sticky}>{children}</View>
)

const stickyInBrowser = { position: 'sticky', top: 0, zIndex: 1 }
const sticky = stickyInBrowser as ViewStyle
