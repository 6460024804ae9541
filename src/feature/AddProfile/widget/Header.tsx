/*
 * Draws the top of the screen: a title and an optional close button on the background that belongs
 * to the selected card. It keeps no state, so a new index from the parent is enough to change the
 * picture. On a tablet its content is limited to the width of the card row, which keeps the title
 * in line with the first card.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Background } from '@/components/Background/Background'
import { Iconography } from '@/components/Iconography/Iconography'
import { Text } from '@/components/Text/Text'
import { COLORS, COLUMN, DeviceScale, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { CARD_ROW_WIDTH, getCardTheme, PAGE_MARGIN } from '@/feature/AddProfile/cardThemes'

interface HeaderProps {
  /** Index of the selected card, which determines the background. */
  index: number
  /** Shows a shadow below the header. Set while content is scrolled underneath. */
  isFixed: boolean
  /**
   * When true, the close button is not rendered at all, so nothing here can call onPress.
   */
  hideButton: boolean
  onPress: () => void
}

export function Header({ index, isFixed, hideButton, onPress }: HeaderProps) {
  const { t } = useTranslate()
  // The background reaches up behind the status bar. Adding this inset to the row's padding keeps
  // the title and button below it.
  const { top } = useSafeAreaInsets()

  return (
    <View style={[styles.frame, isFixed && styles.shadow]}>
      <Background source={getCardTheme(index).header}>
        <View style={[styles.row, { paddingTop: top + SPACING.SPACING_16 }]}>
          <Text type={isTablet ? 'h1' : 'h3'} accessibilityRole="header" style={styles.title}>
            {t('addProfile.desc')}
          </Text>
          {!hideButton && (
            <Iconography
              name="close"
              size={BUTTON_SIZE}
              iconSize={normalize(20)}
              borderRadius={BUTTON_SIZE / 2}
              onPress={onPress}
            />
          )}
        </View>
      </Background>
    </View>
  )
}

/**
 * Must be set before the styles below, which read it while the module loads.
 */
const isTablet = DeviceScale.isTablet()
const BUTTON_SIZE = normalize(35)

/**
 * The tablet maxWidth comes after the COLUMN spread in order to override it. It adds two page
 * margins because the row's own padding takes them away again, leaving exactly CARD_ROW_WIDTH:
 * four cards and three gaps. The zIndex lets the shadow fall on the content that scrolls
 * underneath.
 */
const styles = StyleSheet.create({
  frame: { zIndex: 1, backgroundColor: COLORS.NEUTRAL0 },
  shadow: {
    shadowColor: COLORS.NEUTRAL100,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.12,
    shadowRadius: 8,
    elevation: 6,
  },
  row: {
    ...COLUMN.PAGE_AND_MARGINS,
    ...(isTablet && { maxWidth: CARD_ROW_WIDTH + 2 * PAGE_MARGIN }),
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: SPACING.SPACING_16,
    paddingBottom: SPACING.SPACING_20,
    paddingHorizontal: isTablet ? PAGE_MARGIN : SPACING.SPACING_16,
  },
  title: { flex: 1 },
})
