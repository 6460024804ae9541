/*
 * Draws a header with a chevron for one group and, while the group is expanded, a card for each of
 * its features. It keeps no state of its own: a press calls `onExpand`, and the new `isExpand`
 * from the parent changes the view.
 */
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { getGroupFeature } from '@/core/utils/labels'
import type { FeatureGroup } from '@/feature/Tutorials/searchAndGroupFeatures'
import { FeatureCard } from './FeatureCard'

interface TutorialItemProps {
  data: FeatureGroup
  isExpand: boolean
  onExpand: () => void
}

/** Group of tutorials that can be expanded and collapsed. */
export function TutorialItemMemo({ data, isExpand, onExpand }: TutorialItemProps) {
  const { t } = useTranslate()

  // The `expanded` state tells screen readers what the chevron shows only to the eye. Collapsing
  // removes the cards from the tree instead of hiding them, so they mount again at the next
  // expansion.
  return (
    <View>
      <Touchable
        accessibilityState={{ expanded: isExpand }}
        debounceTime={0}
        onPress={onExpand}
        style={styles.header}
      >
        <Text type="body3" bold uppercase color={COLORS.NEUTRAL60} style={styles.label}>
          {t(getGroupFeature(data.group))}
        </Text>
        <Animated.View
          style={[rotation, { transform: [{ rotate: isExpand ? '180deg' : '0deg' }] }]}
        >
          <Icon name="chevron_up" size={normalize(20)} />
        </Animated.View>
      </Touchable>
      {isExpand && (
        <View style={styles.cards}>
          {data.items.map((feature) => (
            <FeatureCard key={feature._id} feature={feature} />
          ))}
        </View>
      )}
    </View>
  )
}

/**
 * Reanimated animates the `transform` for 200 ms whenever its value changes between renders,
 * without a shared value. This works on an `Animated.View`, not on a plain `View`.
 */
const rotation = { transitionProperty: 'transform', transitionDuration: 200 } as const

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_8,
    minHeight: normalize(44),
  },
  label: { flex: 1 },
  cards: { gap: SPACING.SPACING_8, paddingBottom: SPACING.SPACING_8 },
})
