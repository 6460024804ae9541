/*
 * Draws a bar with a close button, the title and the pin control. The title stays in the middle
 * because the space on both sides is kept even when a side shows nothing.
 */
import { StyleSheet, View } from 'react-native'
import { Iconography } from '@/components/Iconography/Iconography'
import { Text } from '@/components/Text/Text'
import { COLORS, CONTAINER_SIZE, normalize } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { PinControl, type PinControlProps } from '@/feature/shared/ToolBar/PinControl'

interface HeaderProps extends PinControlProps {
  /** Whether the detail is beside the list. The list's title is then the page's main heading. */
  isBesideList: boolean
  /**
   * When false, the close button is drawn in transparent colours instead of being left out: its
   * width still balances the pin's, and space-between keeps the title centred.
   */
  isShowLeftIcon: boolean
  onPressLeft: () => void
}

/** Title bar of the detail on a tablet. */
export function Header({ isBesideList, isShowLeftIcon, onPressLeft, ...pin }: HeaderProps) {
  const { t } = useTranslate()

  return (
    <View style={styles.bar}>
      <Iconography
        name="close"
        size={BUTTON_SIZE}
        iconSize={normalize(20)}
        borderRadius={BUTTON_SIZE / 2}
        backgroundColor={isShowLeftIcon ? COLORS.NEUTRAL10 : COLORS.TRANSPARENT}
        iconColor={isShowLeftIcon ? COLORS.NEUTRAL100 : COLORS.TRANSPARENT}
        onPress={onPressLeft}
      />
      <Text
        type="h3"
        numberOfLines={1}
        accessibilityRole="header"
        aria-level={isBesideList ? 2 : 1}
      >
        {t('screenName.transactionDetails')}
      </Text>
      <View style={styles.pin}>
        <PinControl {...pin} backgroundColor={COLORS.NEUTRAL10} />
      </View>
    </View>
  )
}

/**
 * Has to stay above the styles, which read it while the module loads. Header can use it from
 * further up because it runs only later, on render. Half of it as the radius makes the close
 * button round.
 */
const BUTTON_SIZE = normalize(35)

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: CONTAINER_SIZE.HEADER_HEIGHT,
    paddingHorizontal: CONTAINER_SIZE.DASH_BOARD_PADDING,
    backgroundColor: COLORS.NEUTRAL0,
  },
  // Keeps the title centred while there is nothing to pin.
  pin: { width: BUTTON_SIZE },
})
