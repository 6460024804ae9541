/*
 * Arranges the three lists from `useQuickPins` in sections, with the quick pins in a fixed header
 * above the scrolling rest. Each section reports a press together with the list the pin comes
 * from, and the hook derives the target list from that. On a phone a move is saved at once, so the
 * save button appears only on a tablet.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { LoadFailure } from '@/components/LoadFailure/LoadFailure'
import { COLORS, DeviceScale, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { MAX_QUICK_PINS } from '@/feature/QuickPins/quickPinLists'
import { useQuickPins } from '@/feature/QuickPins/useQuickPins'
import { useRemainingDefaultPinCount } from '@/feature/QuickPins/useRemainingDefaultPinCount'
import { EmptyPinList } from '@/feature/shared/Pin/EmptyPinList'
import { FixedHeaderScrollView } from '@/feature/shared/Pin/FixedHeaderScrollView'
import { PinSection } from '@/feature/shared/Pin/PinSection'

/**
 * Lists the home screen's shortcuts (quick pins) first, then all other pins. The badge on each pin
 * moves it to the other list.
 */
export function QuickPinsEditor() {
  const { t } = useTranslate()
  // `saving` collects the remaining values, which only the footer uses. `pinChanged` compares the
  // result with what was sent before, so moving a pin away and back normally disables the button
  // again.
  const { lists, loading, hasFailed, onRetry, onChangeQuickPin, ...saving } = useQuickPins()
  // The number is taken from the cached home screen data when the editor opens, so it does not
  // change with the moves. At least 4 placeholders are shown: an expected count of 2 gives 4, and
  // 6 gives 6.
  const expectedPins = useRemainingDefaultPinCount()
  // Keep this return below the hooks, because React needs the same hook calls in every render.
  // During a retry `hasFailed` is false again, so the sections return with their placeholders.
  if (hasFailed) return <LoadFailure onRetry={onRetry} />

  return (
    <>
      <FixedHeaderScrollView
        contentContainerStyle={styles.others}
        header={
          <PinSection
            label={t('dashboard.quickPins')}
            hint={t('dashboard.pinYourFrequentServices')}
            loading={loading}
            pins={lists.QUICK}
            slots={MAX_QUICK_PINS}
            action="remove"
            openQuickAccessActions={(pin) => onChangeQuickPin(pin, 'QUICK')}
          />
        }
      >
        <PinSection
          label={t('dashboard.defaultPins')}
          emptyContent={<EmptyPinList text={t('dashboard.noDefaultPins')} />}
          loading={loading}
          numberOfSkeleton={Math.max(expectedPins, 4)}
          pins={lists.DEFAULT}
          action="add"
          openQuickAccessActions={(pin) => onChangeQuickPin(pin, 'DEFAULT')}
        />
        <PinSection
          label={t('dashboard.additionalPins')}
          emptyContent={<EmptyPinList text={t('dashboard.noAdditionalPins')} />}
          loading={loading}
          numberOfSkeleton={12}
          pins={lists.ADDITIONAL}
          action="add"
          openQuickAccessActions={(pin) => onChangeQuickPin(pin, 'ADDITIONAL')}
        />
      </FixedHeaderScrollView>
      {DeviceScale.isTablet() && (
        <View style={styles.footer}>
          <Button
            type={saving.pinChanged.length === 0 ? 'disabled' : 'default'}
            label={t('button.save')}
            loading={saving.isUpdating}
            onPress={saving.onChangeSave}
          />
        </View>
      )}
    </>
  )
}

/**
 * `flexGrow` stretches the content to the full height, so the background also fills the space
 * below short lists.
 */
const styles = StyleSheet.create({
  /** The background is visible between the sections and separates them. */
  others: {
    flexGrow: 1,
    gap: SPACING.SPACING_10,
    paddingTop: SPACING.SPACING_10,
    backgroundColor: COLORS.NEUTRAL10,
  },
  footer: { paddingVertical: SPACING.SPACING_4, paddingHorizontal: SPACING.SPACING_20 },
})
