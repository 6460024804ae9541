/*
 * Draws a row of circles joined by lines, and derives the look of each step by comparing its index
 * with the current one. The component keeps no step of its own: the caller moves it on through
 * `currentStep`. Depending on the window, titles stand under all circles, or a single title stands
 * below or beside the row. Screen readers get one translated sentence instead of the drawing,
 * which is hidden from them.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { ScreenReaderAnnouncement } from '@/components/ScreenReaderText/ScreenReaderAnnouncement'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { COLUMN } from '@/core/constants/columns'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'
import { useIsWindowLow } from '@/core/utils/useIsWindowLow'

/**
 * The titles also serve as React keys, so they must differ from each other.
 */
interface StepIndicatorProps {
  /** The titles of the steps. */
  steps: readonly string[]
  /** The index of the current step. */
  currentStep?: number
}

/** Shows the steps of a form, and marks the completed ones and the current one. */
export function StepIndicator({ steps, currentStep = 0 }: StepIndicatorProps) {
  const { t } = useTranslate()
  // Compares the window's share per step with the minimum: a width of 300 gives 75 for four steps,
  // which is enough for a minimum of 72, but 60 for five, which is not.
  const isNarrow = useWindowDimensions().width / steps.length < MIN_TITLE_WIDTH
  const isLow = useIsWindowLow()
  const hasAllTitles = !isNarrow && !isLow
  // The index counts from 0 and the spoken number from 1. An index outside the list gives an empty
  // title instead of `undefined`.
  const currentPosition = {
    number: currentStep + 1,
    total: steps.length,
    title: steps[currentStep] ?? '',
  }

  return (
    <View style={[styles.bar, isLow && styles.lowBar]}>
      <ScreenReaderAnnouncement text={t('control.step', currentPosition)} />
      <View aria-hidden style={[styles.steps, isLow && styles.lowSteps]}>
        {steps.map((title, index) => {
          // With `currentStep` 1 of three steps, the first is done, the second is current and the
          // third is neither. The line belongs to the step on its right, so the one before the
          // second step is coloured and the one before the third is not.
          const isDone = index < currentStep
          const isCurrent = index === currentStep
          return (
            <View key={title} style={styles.step}>
              {index > 0 && (
                <View style={[styles.line, index <= currentStep && styles.lineReached]} />
              )}
              <View
                style={[styles.circle, isDone && styles.circleDone, isCurrent && styles.circleNow]}
              >
                {isDone && <Icon name="check" size={normalize(18)} color={COLORS.NEUTRAL0} />}
                {isCurrent && <View style={styles.dot} />}
              </View>
              {hasAllTitles && (
                <Text
                  type="label"
                  centered
                  bold={isCurrent}
                  color={isCurrent ? COLORS.NEUTRAL100 : COLORS.NEUTRAL50}
                  style={styles.title}
                >
                  {title}
                </Text>
              )}
            </View>
          )
        })}
      </View>
      {!hasAllTitles && (
        <Text
          aria-hidden
          type="label"
          centered={!isLow}
          bold
          style={isLow ? styles.titleBeside : styles.titleBelow}
        >
          {currentPosition.title}
        </Text>
      )}
    </View>
  )
}

/** A title needs at least this width. If the steps are narrower, only the title of the current step is shown. */
const MIN_TITLE_WIDTH = normalize(72)
const CIRCLE = normalize(25)
/**
 * Not scaled, unlike the circle and the dot.
 */
const STROKE = 2.5
const DOT = normalize(10)

/**
 * The line runs from the centre of the previous step to the centre of this one, which works
 * because `flex: 1` makes the steps equally wide. Its margins cut off half a circle at both ends:
 * with steps of 100 and a circle of 25, a line of 75 remains. `top` centres it on the circle: (25
 * - 2.5) / 2 = 11.25.
 */
const styles = StyleSheet.create({
  bar: { paddingVertical: 10, backgroundColor: COLORS.HEADER },
  lowBar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: SPACING.SPACING_4,
  },
  steps: { ...COLUMN.FORM_AND_MARGINS, flexDirection: 'row' },
  lowSteps: { width: '60%', maxWidth: normalize(320) },
  step: { flex: 1, alignItems: 'center', gap: SPACING.SPACING_4 },
  /** The line between the previous circle and this one. */
  line: {
    position: 'absolute',
    top: (CIRCLE - STROKE) / 2,
    left: '-50%',
    right: '50%',
    marginHorizontal: CIRCLE / 2,
    height: STROKE,
    backgroundColor: COLORS.NEUTRAL50,
  },
  lineReached: { backgroundColor: COLORS.PRIMARY60 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE,
    height: CIRCLE,
    borderWidth: STROKE,
    borderRadius: CIRCLE / 2,
    borderColor: COLORS.NEUTRAL50,
    backgroundColor: COLORS.PRIMARY25,
  },
  circleNow: { borderColor: COLORS.PRIMARY60 },
  circleDone: { borderColor: COLORS.PRIMARY60, backgroundColor: COLORS.PRIMARY60 },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: COLORS.PRIMARY60 },
  title: { width: '92%' },
  titleBelow: { paddingTop: SPACING.SPACING_4 },
  titleBeside: { width: '35%', maxWidth: normalize(180) },
})
