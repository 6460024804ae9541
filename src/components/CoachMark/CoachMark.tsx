/*
 * Lays out a speech bubble, a triangle and a copy of the explained control in nested columns.
 * `edge` sets the direction of both columns and of the triangle, so that the control lies nearest
 * to the edge of the screen. The buttons in the bubble only report to the caller, which decides
 * what to show next.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'

interface CoachMarkProps {
  title: string
  description: string
  nextLabel: string
  onNext: () => void
  onSkip: () => void
  /** A copy of the control, which appears on top of the dimmed screen. */
  children: ReactNode
  /** The edge of the screen at which the control is. */
  edge: 'top' | 'bottom'
  /**
   * Places the whole mark within its parent and also lines up the bubble with the control, so both
   * share the same side.
   */
  align: 'flex-start' | 'center' | 'flex-end'
}

/** Explains a control in a speech bubble that points at it. */
export function CoachMark({
  title,
  description,
  nextLabel,
  onNext,
  onSkip,
  children,
  edge,
  align,
}: CoachMarkProps) {
  const { t } = useTranslate()
  // `column` is applied to the outer view and to the view around the control. Both must flip
  // together, or the triangle would no longer sit between the bubble and the control.
  const { column, tip } = EDGES[edge]

  // Only the bubble is interactive. The copy of the control ignores touches and is hidden from
  // screen readers, so it cannot be mistaken for the real one.
  return (
    <View style={[column, { alignSelf: align, alignItems: align }]}>
      <View accessibilityViewIsModal style={styles.bubble}>
        <Text type="h5" accessibilityRole="header" aria-level={2}>
          {title}
        </Text>
        <Text type="body3">{description}</Text>
        <View style={styles.buttons}>
          <Touchable hitSlop={SPACING.SPACING_8} onPress={onSkip} style={styles.skip}>
            <Text type="h6" color={COLORS.NEUTRAL60}>
              {t('button.skip')}
            </Text>
          </Touchable>
          <Button textType="h6" label={nextLabel} onPress={onNext} style={styles.next} />
        </View>
      </View>
      <View aria-hidden pointerEvents="none" style={[column, styles.control]}>
        <View style={[styles.tip, tip]} />
        {children}
      </View>
    </View>
  )
}

/**
 * The height of the triangle and half of its base, as the left and right borders are each this
 * wide.
 */
const TIP = SPACING.SPACING_10

/**
 * With "top", the reversed columns give the order control, triangle, bubble, and a coloured bottom
 * border makes the triangle point up. With "bottom", the order is bubble, triangle, control, and a
 * coloured top border makes it point down.
 */
const EDGES = {
  top: StyleSheet.create({
    column: { flexDirection: 'column-reverse' },
    tip: { borderBottomWidth: TIP, borderBottomColor: COLORS.NEUTRAL0 },
  }),
  bottom: StyleSheet.create({
    column: { flexDirection: 'column' },
    tip: { borderTopWidth: TIP, borderTopColor: COLORS.NEUTRAL0 },
  }),
}

const styles = StyleSheet.create({
  bubble: {
    width: normalize(290),
    gap: SPACING.SPACING_4,
    padding: SPACING.SPACING_16,
    paddingBottom: SPACING.SPACING_8,
    borderRadius: SPACING.SPACING_16,
    backgroundColor: COLORS.NEUTRAL0,
  },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: SPACING.SPACING_8,
  },
  skip: { padding: SPACING.SPACING_8 },
  next: { paddingVertical: SPACING.SPACING_6, paddingHorizontal: SPACING.SPACING_16 },
  control: { alignItems: 'center', gap: SPACING.SPACING_6 },
  /** The triangle below the bubble consists of two transparent borders and a white one. */
  tip: {
    borderLeftWidth: TIP,
    borderRightWidth: TIP,
    borderLeftColor: COLORS.TRANSPARENT,
    borderRightColor: COLORS.TRANSPARENT,
  },
})
