/*
 * Draws a controlled tab row. It keeps no selection of its own: a tap calls onChange with the
 * segment's index, and the highlight moves only when the parent passes a new currentIndex. The
 * highlight is one absolutely placed tile behind the segments, so its size and offset must follow
 * the same widthOfItemTab and GAP as they do.
 */
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, withSpring } from 'react-native-reanimated'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import type { IconName } from '@/core/constants/iconNames'

/** A segment shows either a text or an icon. Screen readers announce the label of an icon. */
type Segment =
  { textValue: string } | { iconName: IconName; iconSize?: number; accessibilityLabel: string }

interface SegmentedControlProps {
  segments: Segment[]
  currentIndex: number
  onChange: (index: number) => void
  widthOfItemTab?: number
}

/**
 * Critical damping for this stiffness and mass would be 2 × √150, about 24.5. At 20 the tile
 * overshoots its target slightly before it settles.
 */
const SPRING = { stiffness: 150, damping: 20, mass: 1 }

/** A row of options, one of which is selected. The highlight slides to the selected option. */
export function SegmentedControl({
  segments,
  currentIndex,
  onChange,
  widthOfItemTab = normalize(30),
}: SegmentedControlProps) {
  // The tile is GAP narrower than a segment on each side, so a narrow segment gets a square tile:
  // a width of 30 gives 24 by 24. For wide segments MAX_HEIGHT stops the growth, and only the
  // width goes on increasing.
  const height = Math.min(widthOfItemTab - 2 * GAP, MAX_HEIGHT)
  // Segments stand side by side without a gap, so index × width is the whole offset. At a width of
  // 30, index 2 moves the tile by 60, and its own `left: GAP` centres it in the segment.
  const tilePosition = useAnimatedStyle(() => ({
    transform: [{ translateX: withSpring(currentIndex * widthOfItemTab, SPRING) }],
  }))

  return (
    <View accessibilityRole="tablist" style={styles.frame}>
      <Animated.View style={[styles.tile, { width: widthOfItemTab - 2 * GAP }, tilePosition]} />
      {segments.map((segment, index) => {
        const isSelected = index === currentIndex
        const color = isSelected ? COLORS.NEUTRAL100 : COLORS.NEUTRAL50
        // The label is also the React key, so no two segments of one control may share it.
        const label = 'textValue' in segment ? segment.textValue : segment.accessibilityLabel
        return (
          <Touchable
            key={label}
            accessibilityRole="tab"
            accessibilityLabel={label}
            accessibilityState={{ selected: isSelected }}
            onPress={() => onChange(index)}
            style={[styles.segment, { width: widthOfItemTab, height }]}
          >
            {'textValue' in segment ? (
              <Text type="body3" bold centered numberOfLines={1} color={color}>
                {segment.textValue}
              </Text>
            ) : (
              <Icon name={segment.iconName} size={segment.iconSize ?? ICON_SIZE} color={color} />
            )}
          </Touchable>
        )
      })}
    </View>
  )
}

const GAP = 3
const MAX_HEIGHT = normalize(38)
const ICON_SIZE = normalize(15)

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignSelf: 'center',
    paddingVertical: GAP,
    borderWidth: 1,
    borderRadius: SPACING.SPACING_12,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
  tile: {
    position: 'absolute',
    top: GAP,
    bottom: GAP,
    left: GAP,
    borderRadius: SPACING.SPACING_10,
    backgroundColor: COLORS.PRIMARY50,
  },
  segment: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: SPACING.SPACING_2 },
})
