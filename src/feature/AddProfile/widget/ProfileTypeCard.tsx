/*
 * Draws one profile type as a radio button whose colours come from its position in the list. The
 * parent owns the selection and passes it in, so a press only reports back. A phone shows icon and
 * name, and tints the whole card when selected; a tablet adds the feature list and tints just the
 * top part.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { IconImage } from '@/components/IconImage/IconImage'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, DeviceScale, normalize, SCREEN_WIDTH, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { ProfileTypeOffer } from '@/data/accountProfile/useGetAllAccountProfileTypes'
import { getCardTheme, getProfileTypeIcon, MAX_CARD_WIDTH } from '@/feature/AddProfile/cardThemes'
import { FeatureItem } from './FeatureItem'

interface ProfileTypeCardProps {
  item: ProfileTypeOffer
  /**
   * Position in the list of offers. It must be the index that the header receives, or their
   * colours differ. From index 4 on, the theme of the first card is used again.
   */
  index: number
  /**
   * The parent has to set this for one card at a time, as radio buttons require.
   */
  isSelected: boolean
  onPress: () => void
}

/** Selectable card for a profile type. On a tablet, it also lists the type's features. */
export function ProfileTypeCard({ item, index, isSelected, onPress }: ProfileTypeCardProps) {
  const { t } = useTranslate()
  const { color, backgroundColor } = getCardTheme(index)

  // The hint reads out the features, which a phone does not show. On a tablet each feature is also
  // the key of its row, so a type must not list the same text twice. Selection changes the colour
  // of the border but not its width, so the content does not move.
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={item.name}
      accessibilityHint={item.features.join(', ')}
      accessibilityState={{ checked: isSelected }}
      onPress={onPress}
      style={[
        styles.card,
        isSelected && { borderColor: color },
        isSelected && !isTablet && { backgroundColor },
      ]}
    >
      <View style={[styles.top, isSelected && isTablet && { backgroundColor }]}>
        <View style={[styles.icon, isSelected && styles.selectedIcon]}>
          <IconImage source={getProfileTypeIcon(item.code)} size={ICON_SIZE} />
        </View>
        <Text type={isTablet ? 'h3' : 'h5'} centered>
          {item.name}
        </Text>
      </View>
      {isTablet && (
        <View style={styles.features}>
          <Text type="h5">{t('addProfile.keyFeatures')}</Text>
          {item.features.map((feature) => (
            <FeatureItem
              key={feature}
              item={feature}
              color={isSelected ? color : COLORS.NEUTRAL30}
            />
          ))}
        </View>
      )}
      {isSelected && (
        <View style={[styles.badge, { backgroundColor: color }]}>
          <Icon name="check" size={SPACING.SPACING_16} color={COLORS.NEUTRAL0} />
        </View>
      )}
    </Touchable>
  )
}

const isTablet = DeviceScale.isTablet()
/**
 * The icon's frame uses this as its radius too. That is more than half of the frame, so it becomes
 * a circle.
 */
const ICON_SIZE = normalize(isTablet ? 80 : 72)
const BADGE_SIZE = SPACING.SPACING_24
/**
 * The top part uses a radius smaller by 2, the width of the border, so that its tint follows the
 * inner edge of the card's corners.
 */
const CORNER = SPACING.SPACING_16
/** On a phone, two cards share a row. */
const HALF_WIDTH = (SCREEN_WIDTH - 3 * SPACING.SPACING_16) / 2

/**
 * On a phone, a basis of 40% lets two cards fit in a row (80%) but not three (120%), and flexGrow
 * then fills the rest. The minimum height is half the screen width without the three spacings: a
 * width of 390 with spacings of 16 gives (390 - 48) / 2 = 171. On a tablet, a basis of 0 shares
 * the row equally up to MAX_CARD_WIDTH. The badge is positioned absolutely and takes no space from
 * the content.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexBasis: isTablet ? 0 : '40%',
    maxWidth: isTablet ? MAX_CARD_WIDTH : undefined,
    minHeight: isTablet ? normalize(480) : HALF_WIDTH,
    borderWidth: 2,
    borderRadius: CORNER,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
  top: {
    flexGrow: isTablet ? 0 : 1,
    alignItems: 'center',
    // Top alignment keeps the icons level when only one name takes two lines.
    justifyContent: isTablet ? 'flex-start' : 'center',
    gap: SPACING.SPACING_12,
    minHeight: isTablet ? normalize(200) : undefined,
    padding: SPACING.SPACING_12,
    paddingTop: isTablet ? SPACING.SPACING_24 : SPACING.SPACING_12,
    borderTopLeftRadius: CORNER - 2,
    borderTopRightRadius: CORNER - 2,
    backgroundColor: isTablet ? COLORS.NEUTRAL10 : undefined,
  },
  icon: {
    padding: SPACING.SPACING_8,
    borderRadius: ICON_SIZE,
    backgroundColor: isTablet ? COLORS.NEUTRAL0 : COLORS.NEUTRAL10,
  },
  selectedIcon: { backgroundColor: COLORS.NEUTRAL0 },
  features: { gap: SPACING.SPACING_8, padding: SPACING.SPACING_16 },
  badge: {
    position: 'absolute',
    top: SPACING.SPACING_8,
    right: SPACING.SPACING_8,
    alignItems: 'center',
    justifyContent: 'center',
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
  },
})
