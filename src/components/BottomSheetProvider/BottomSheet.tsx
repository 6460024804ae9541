/*
 * Lays out the open sheet: a shared header on top, the panel for `options.type`, and a spacer for
 * the bottom inset. Header presses are turned into `dismiss`, which drops the choice, or `hide`,
 * which delivers it, and the opener's own icon callbacks run as well. The panel reports through
 * `storeResult` and `hide`, so this component keeps no choice itself. Its one shared handle is
 * `filter`, through which the header reaches into the filter panel.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { COLORS } from '@/core/constants/colors'
import DeviceScale, { SPACING } from '@/core/constants/deviceScale'
import type { FeaturePanels, FilterHandle } from './featurePanels'
import { Header } from './Header'
import { HEADER_HEIGHT } from './headerHeight'
import { SheetPanel } from './SheetPanel'
import type { OpenSheet } from './sheetOptions'
import { getSheetStyles, isFullHeightPanel } from './sheetStyles'

interface BottomSheetProps {
  options: OpenSheet
  panels: FeaturePanels
  /** Stores the user's current choice. The sheet returns it when it closes. */
  storeResult: (result: unknown) => void
  /** Closes the sheet and returns `result`. If it is missing, returns the choice stored by `storeResult`. */
  hide: (result?: unknown) => void
  /** Closes the sheet without a result. */
  dismiss: () => void
}

/** The visible sheet: a header and the panel that belongs to the sheet's type. */
export function BottomSheet({ options, panels, storeResult, hide, dismiss }: BottomSheetProps) {
  const { type, leftIconName, rightIconName } = options
  const insets = useSafeAreaInsets()
  // Only the filter panel attaches to this ref. For other types it stays null, so the optional
  // call in `pressRight` does nothing.
  const filter = useRef<FilterHandle>(null)
  const shape = getSheetStyles(type)
  const isFullHeight = isFullHeightPanel(type)

  // The opener's callback runs for whichever icon is on the left, but only "close" also closes the
  // sheet.
  const pressLeft = () => {
    if (leftIconName === 'close') dismiss()
    options.onPressLeftIcon()
  }
  // The order matters. `hide` reads the stored choice at once, so the opener still receives it
  // although `onReset` clears the filters afterwards. With another icon, the sheet stays open and
  // the filters are just reset.
  const pressRight = () => {
    options.onPressRightIcon()
    if (rightIconName === 'close') hide()
    filter.current?.onReset()
  }

  // `box-none` lets touches beside the sheet fall through this full-size view to whatever lies
  // behind it.
  return (
    <View pointerEvents="box-none" style={[styles.window, { marginTop: insets.top }, shape.place]}>
      <View style={[styles.sheet, shape.sheet, isFullHeight && styles.whole]}>
        {!isFullHeight && type !== 'time-picker' && (
          <Header
            isTransparent
            label={options.labelHeader}
            leftButton={leftIconName}
            onPressLeftButton={pressLeft}
            rightButton={rightIconName}
            onPressRightButton={pressRight}
            style={!DeviceScale.isTablet() && styles.phoneHeader}
          />
        )}
        <SheetPanel
          options={options}
          panels={panels}
          filterRef={filter}
          storeResult={storeResult}
          hide={hide}
        />
        <View style={{ height: Math.max(insets.bottom, SPACING.SPACING_12) }} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  sheet: { flexShrink: 1, overflow: 'hidden', backgroundColor: COLORS.NEUTRAL0 },
  whole: { flex: 1 },
  phoneHeader: {
    minHeight: HEADER_HEIGHT,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.NEUTRAL20,
  },
})
