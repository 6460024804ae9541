import type { ComponentProps, Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { FadingScrollView } from '@/components/FadingScrollView/FadingScrollView'
import { ModalManager } from '@/components/ModalManager/ModalManager'
import type { OverlayHandle } from '@/components/overlays/overlayHandle'
import { useOverlay } from '@/components/overlays/useOverlay'
import { COLORS } from '@/core/constants/colors'
import { COLUMN } from '@/core/constants/columns'
import { SCALEWIDTH, SPACING } from '@/core/constants/deviceScale'

const NO_OPTIONS = {}

interface ModalizeManagerProps
  extends Omit<ComponentProps<typeof ModalManager>, 'isVisible' | 'style'> {
  refs: Ref<OverlayHandle<typeof NO_OPTIONS>>
  /** Called when the user presses the back button or outside the sheet. The caller must then hide the sheet. */
  close: () => void
}

/** A bottom sheet that adapts its height to its content. It scrolls if the window is too low. */
export function ModalizeManager({ refs, close, children, ...modal }: ModalizeManagerProps) {
  const { isVisible } = useOverlay(refs, NO_OPTIONS)
  const { top, bottom } = useSafeAreaInsets()

  return (
    <ModalManager
      animationIn="slideInUp"
      animationOut="slideOutDown"
      backdropColor="rgba(0,0,0,0.2)"
      onBackdropPress={close}
      {...modal}
      isVisible={isVisible}
      // Leaves space above the sheet, because pressing there is the only way to close it on iOS.
      style={[styles.place, { paddingTop: top + SPACING.SPACING_40 }]}
    >
      <View style={styles.sheet}>
        <FadingScrollView alwaysBounceVertical={false} keyboardShouldPersistTaps="handled">
          {children}
        </FadingScrollView>
        <View style={{ height: bottom }} />
      </View>
    </ModalManager>
  )
}

const CORNER = SCALEWIDTH(5)

const styles = StyleSheet.create({
  place: { justifyContent: 'flex-end', margin: 0 },
  sheet: {
    ...COLUMN.SHEET,
    overflow: 'hidden',
    flexShrink: 1,
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    backgroundColor: COLORS.NEUTRAL0,
  },
})
