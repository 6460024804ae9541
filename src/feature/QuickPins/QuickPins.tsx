/*
 * Shows the pinned shortcuts in a titled panel, with a placeholder while loading and a retry
 * button after a failure. The caller supplies the pins and the flags, and this component only
 * decides what to show and where a press leads. Pressing a pin goes through `useOpenPin`, and
 * pressing the edit button goes through `openEditor`, which chooses between a modal, a side panel
 * and a screen.
 */
import { StyleSheet, View } from 'react-native'
import { QuickPinsProviderRef } from '@/components/overlays/references'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, DeviceScale, SPACING } from '@/core/constants'
import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useRole } from '@/core/session/useRole'
import { useTranslate } from '@/core/translation/useTranslate'
import type { PinnedPage } from '@/core/types/pinnedPage'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import { PinGrid } from '@/feature/shared/Pin/PinGrid'
import { QuickPinItemLoading } from '@/feature/shared/Pin/QuickPinItemLoading'
import { useOpenPin } from '@/feature/shared/Pin/useOpenPin'

interface QuickPinsProps {
  quickPins: readonly PinnedPage[]
  loading?: boolean
  /**
   * Does not hide the grid. After a failed load the caller passes an empty list, so the retry
   * button stands alone.
   */
  hasFailed?: boolean
  onRetry?: () => void
  /** Whether the profile is stored on the server. Local profiles have fixed quick pins. */
  isPaidRole: boolean
}

/** The shortcuts on the home screen. */
export function QuickPins({
  quickPins,
  loading = false,
  hasFailed = false,
  onRetry,
  isPaidRole,
}: QuickPinsProps) {
  const { t } = useTranslate()
  const openPin = useOpenPin()
  const { isUserNotInProfile } = useRole()
  const { openLeavedRemovedModal } = useDeactivatedProfile()

  const openEditor = () => {
    // This check must come first. Otherwise a user who is no longer in the profile would reach the
    // editor on either kind of device.
    if (isUserNotInProfile) openLeavedRemovedModal()
    else if (DeviceScale.isTablet()) QuickPinsProviderRef.current?.show()
    else navigate(MAIN_BOTTOM_TAB_ROUTE.QUICK_PINS)
  }

  return (
    <View style={styles.panel}>
      <View style={styles.header}>
        <Text type="h5" accessibilityRole="header" aria-level={2}>
          {t('dashboard.quickPins')}
        </Text>
        {isPaidRole && <TextButton label={t('dashboard.edit')} onPress={openEditor} />}
      </View>
      <View style={styles.box}>
        {loading && <QuickPinItemLoading />}
        {hasFailed && <TextButton label={t('tryAgain')} onPress={onRetry} />}
        {!loading && <PinGrid isFullWidth pins={quickPins} onPress={openPin} />}
      </View>
    </View>
  )
}

/**
 * `hitSlop` enlarges the touch area beyond the short text without changing the layout. The label
 * is also read out by screen readers.
 */
const TextButton = ({ label, onPress }: { label: string; onPress?: () => void }) => (
  <Touchable accessibilityLabel={label} hitSlop={SPACING.SPACING_10} onPress={onPress}>
    <Text type="h5" centered color={COLORS.PRIMARY80}>
      {label}
    </Text>
  </Touchable>
)

const styles = StyleSheet.create({
  panel: { gap: SPACING.SPACING_8, width: '100%' },
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  box: {
    paddingVertical: SPACING.SPACING_8,
    borderRadius: SPACING.SPACING_12,
    backgroundColor: COLORS.NEUTRAL0,
  },
})
