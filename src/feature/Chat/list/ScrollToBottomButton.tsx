/*
 * Draws a round button that floats over the list at its lower right and leaves the scrolling
 * itself to the parent's onPress.
 */
import { StyleSheet } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, DeviceScale, SCALEHEIGHT, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

interface ScrollToBottomButtonProps {
  /**
   * Whether to place the button at the bottom edge of the list. Otherwise, it leaves space for the
   * suggested messages.
   */
  isAtEdge: boolean
  onPress: () => void
}

/** A button that scrolls to the newest message. */
export function ScrollToBottomButton({ isAtEdge, onPress }: ScrollToBottomButtonProps) {
  const { t } = useTranslate()

  return (
    <Touchable
      accessibilityLabel={t('control.newestMessage')}
      onPress={onPress}
      style={[styles.disc, isAtEdge && styles.atEdge]}
    >
      <Icon name="chevron_down" size={ICON_SIZE} color={COLORS.PRIMARY60} />
    </Touchable>
  )
}

/**
 * Evaluated once, when the module loads. The component above can still use these sizes because it
 * reads them only when it renders.
 */
const IS_TABLET = DeviceScale.isTablet()
const ICON_SIZE = IS_TABLET ? SCALEHEIGHT(3) : SPACING.SPACING_24
const BUTTON_SIZE = IS_TABLET ? SCALEHEIGHT(5) : SPACING.SPACING_32

/**
 * atEdge follows disc in the style array, so its bottom replaces the larger one here: on a phone,
 * SPACING_8 alone instead of 45 + SPACING_8. A radius of half of BUTTON_SIZE turns the square into
 * a circle.
 */
const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    right: SPACING.SPACING_12,
    bottom: (IS_TABLET ? SPACING.SPACING_H_56 : 45) + SPACING.SPACING_8,
    alignItems: 'center',
    justifyContent: 'center',
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    borderWidth: 0.5,
    borderRadius: BUTTON_SIZE / 2,
    borderColor: COLORS.PRIMARY60,
    backgroundColor: COLORS.NEUTRAL0,
  },
  atEdge: { bottom: SPACING.SPACING_8 },
})
