/*
 * Draws a dashboard tile with an icon and a label above an amount. The loading flag decides
 * whether a spinner or the counter fills the amount's place. Together with the total it also
 * decides whether the tile accepts a press.
 */
import { ActivityIndicator, Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { AnimatedCounter } from '@/components/AnimatedCounter/AnimatedCounter'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { presets } from '@/components/Text/textStyles'
import { Touchable } from '@/components/Touchable/Touchable'
import { normalize, RESOURCES, SPACING } from '@/core/constants'

interface TotalProps {
  total: number
  label: string
  /**
   * Tints the spinner as well as the counter, so the colour stays the same when loading ends.
   */
  color: string
  source?: ImageSourcePropType
  isLoading: boolean
  /** Shows the transactions that make up the total. Disabled while the total is zero. */
  onPress: () => void
}

export function Total({
  total,
  label,
  color,
  source = RESOURCES.ICON.EXPENSE,
  isLoading,
  onPress,
}: TotalProps) {
  // Controls both the disabled state and the arrow, so the arrow is drawn only while a press
  // works. A total of 0 gives false, and so does 500 while loading; 500 after loading gives true.
  const isPressable = total > 0 && !isLoading

  return (
    <Touchable disabled={!isPressable} onPress={onPress} style={styles.tile}>
      <View style={styles.label}>
        <Image source={source} style={styles.icon} />
        <Text type="h6" bold numberOfLines={2} style={styles.name}>
          {label}
        </Text>
        {isPressable && <Icon name="arrow_right" size={normalize(12)} />}
      </View>
      {isLoading ? (
        <ActivityIndicator color={color} style={styles.wait} />
      ) : (
        <AnimatedCounter number={total} color={color} />
      )}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  // Keeps both amounts level when only one label takes two lines.
  tile: { flex: 1, justifyContent: 'space-between', gap: SPACING.SPACING_4 },
  label: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_4 },
  name: { flexShrink: 1 },
  icon: { width: normalize(24), height: normalize(24) },
  wait: { alignSelf: 'flex-start', height: presets.h3.lineHeight },
})
