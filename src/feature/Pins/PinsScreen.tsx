/*
 * Shows two sections of pins under a search field that stays in the fixed header. `usePinsScreen`
 * supplies the lists, the search state and the actions, while `useOpenPin` handles a press on a
 * pin in either section. Only the additional pins get a "more" action, which opens the sheet for
 * editing or removing them. When loading has failed, a retry view replaces both sections but the
 * search field remains.
 */
import { useBottomTabBarHeight } from '@react-navigation/bottom-tabs'
import { StyleSheet, View } from 'react-native'
import { useSetHeaderOptions } from '@/components/AppHeader/useSetHeaderOptions'
import { Input } from '@/components/Input/Input'
import { LoadFailure } from '@/components/LoadFailure/LoadFailure'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { COLORS, CONTAINER_SIZE, DeviceScale, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { PinInstructions } from '@/feature/Pins/widget/PinInstructions'
import { EmptyPinList } from '@/feature/shared/Pin/EmptyPinList'
import { FixedHeaderScrollView } from '@/feature/shared/Pin/FixedHeaderScrollView'
import { PinSection } from '@/feature/shared/Pin/PinSection'
import { useDefaultPinCount } from '@/feature/shared/Pin/useDefaultPinCount'
import { useOpenPin } from '@/feature/shared/Pin/useOpenPin'
import { usePinsScreen } from './usePinsScreen'

/** Lists the default pins of the selected profile, and the pins that the user has added. */
export function PinsScreen() {
  const { t } = useTranslate()
  // Becomes the bottom padding of the list, so that the last pins can be scrolled clear of the tab
  // bar. The hook throws outside a bottom tab navigator.
  const tabBarHeight = useBottomTabBarHeight()
  const openPin = useOpenPin()
  // `pins` gathers what is left: the search text, the failure state, the retry and the sheet.
  const { defaultPins, additionalPins, isSearching, loading, ...pins } = usePinsScreen()
  // Gives the default section its number of placeholders; the additional section uses a fixed 12.
  const defaultPinCount = useDefaultPinCount()
  useSetHeaderOptions({ isLeftTitle: true })

  const sectionProps = { columns, loading, isStill: isSearching, onPress: openPin }
  // An empty section during a search means that nothing matched, not that there are no pins. For
  // the same reason the pinning instructions are left out while searching.
  const emptyText = t(isSearching ? 'dashboard.noMatchingPins' : 'dashboard.noPins')

  return (
    <SafeAreaViewProvider>
      <FixedHeaderScrollView
        contentContainerStyle={[styles.pins, { paddingBottom: tabBarHeight }]}
        header={
          <View style={styles.search}>
            <Input
              type="search"
              leftIcon="search"
              placeholder={t('home.search')}
              value={pins.searchText}
              onChangeText={pins.setSearchText}
              clearValue={() => pins.setSearchText('')}
              style={styles.field}
            />
          </View>
        }
      >
        {pins.hasFailed ? (
          <LoadFailure onRetry={pins.onRetry} />
        ) : (
          <>
            <PinSection
              {...sectionProps}
              label={t('dashboard.defaultPins')}
              emptyContent={<EmptyPinList text={emptyText} />}
              numberOfSkeleton={defaultPinCount}
              pins={defaultPins}
            />
            <View style={styles.band} />
            <PinSection
              {...sectionProps}
              label={t('dashboard.additionalPins')}
              emptyContent={
                <EmptyPinList text={emptyText}>{!isSearching && <PinInstructions />}</EmptyPinList>
              }
              numberOfSkeleton={12}
              pins={additionalPins}
              action="more"
              openQuickAccessActions={pins.openQuickAccessActions}
            />
          </>
        )}
      </FixedHeaderScrollView>
    </SafeAreaViewProvider>
  )
}

const isTablet = DeviceScale.isTablet()
/**
 * Used for both sections, so their tiles line up.
 */
const columns = isTablet ? 6 : 4
/** Aligns the pins with the screen's title on a tablet. */
const SIDE_MARGIN = isTablet ? CONTAINER_SIZE.DASH_BOARD_PADDING - SPACING.SPACING_16 : 0

/**
 * The band's negative margin cancels the side padding of `pins`, so it reaches both edges. The
 * header lies outside that padding and adds `SIDE_MARGIN` itself.
 */
const styles = StyleSheet.create({
  search: {
    paddingVertical: SPACING.SPACING_12,
    paddingHorizontal: SIDE_MARGIN + SPACING.SPACING_16,
    backgroundColor: COLORS.NEUTRAL10,
  },
  field: { marginBottom: 0 },
  pins: { flexGrow: 1, paddingHorizontal: SIDE_MARGIN },
  band: {
    height: SPACING.SPACING_10,
    marginHorizontal: -SIDE_MARGIN,
    backgroundColor: COLORS.NEUTRAL10,
  },
})
