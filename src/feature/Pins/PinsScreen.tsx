import { useBottomTabBarHeight } from '@react-navigation/bottom-tabs'
import { StyleSheet, View } from 'react-native'
import { useSetHeaderOptions } from '@/components/AppHeader/useSetHeaderOptions'
import { Input } from '@/components/Input/Input'
import { LoadFailure } from '@/components/LoadFailure/LoadFailure'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { COLORS, CONTAINER_SIZE, DeviceScale, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { NoPins } from '@/feature/shared/Pin/NoPins'
import { PinSection } from '@/feature/shared/Pin/PinSection'
import { ScrollUnder } from '@/feature/shared/Pin/ScrollUnder'
import { useOpenPin } from '@/feature/shared/Pin/useOpenPin'
import { usePins } from './usePins'
import { Invitation } from './widget/Invitation'

/** All pins of a profile: those that come with it, and the views that the person keeps. */
export function PinsScreen() {
  const { t } = useTranslate()
  const tabBarHeight = useBottomTabBarHeight()
  const openPin = useOpenPin()
  const { defaultPins, additionalPins, isSearching, loading, ...pins } = usePins()
  useSetHeaderOptions({ isLeftTitle: true })

  const section = { columns, loading, isStill: isSearching, onPress: openPin }
  const nothing = t(isSearching ? 'dashboard.noMatchingPins' : 'dashboard.noPins')

  return (
    <SafeAreaViewProvider>
      <ScrollUnder
        contentContainerStyle={[styles.pins, { paddingBottom: tabBarHeight }]}
        top={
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
              {...section}
              label={t('dashboard.defaultPins')}
              empty={<NoPins text={nothing} />}
              numberOfSkeleton={columns}
              pins={defaultPins}
            />
            <View style={styles.band} />
            <PinSection
              {...section}
              label={t('dashboard.additionalPins')}
              empty={<NoPins text={nothing}>{!isSearching && <Invitation />}</NoPins>}
              numberOfSkeleton={12}
              pins={additionalPins}
              action="more"
              openQuickAccessActions={pins.openQuickAccessActions}
            />
          </>
        )}
      </ScrollUnder>
    </SafeAreaViewProvider>
  )
}

const isTablet = DeviceScale.isTablet()
const columns = isTablet ? 6 : 4
/** A tablet's pins begin where the title above them does. */
const SIDE = isTablet ? CONTAINER_SIZE.DASH_BOARD_PADDING - SPACING.SPACING_16 : 0

const styles = StyleSheet.create({
  search: {
    paddingVertical: SPACING.SPACING_12,
    paddingHorizontal: SIDE + SPACING.SPACING_16,
    backgroundColor: COLORS.NEUTRAL10,
  },
  field: { marginBottom: 0 },
  pins: { flexGrow: 1, paddingHorizontal: SIDE },
  band: {
    height: SPACING.SPACING_10,
    marginHorizontal: -SIDE,
    backgroundColor: COLORS.NEUTRAL10,
  },
})
