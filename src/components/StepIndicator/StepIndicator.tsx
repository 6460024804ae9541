import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { SpokenText } from '@/components/SpokenText/SpokenText'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import DeviceScale, { CONTAINER_SIZE, normalize, SPACING } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'

interface StepIndicatorProps {
  /** The titles of the steps. */
  steps: readonly string[]
  /** The index of the current step. */
  currentStep?: number
}

/** Shows which steps of a form are done, current and still to come. */
export function StepIndicator({ steps, currentStep = 0 }: StepIndicatorProps) {
  const { t } = useTranslate()
  const isNarrow = useWindowDimensions().width / steps.length < MIN_TITLE_WIDTH
  const currentPosition = {
    number: currentStep + 1,
    total: steps.length,
    title: steps[currentStep] ?? '',
  }

  return (
    <View style={styles.bar}>
      <SpokenText text={t('control.step', currentPosition)} />
      <View aria-hidden style={styles.steps}>
        {steps.map((title, index) => {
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
              {!isNarrow && (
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
      {isNarrow && (
        <Text aria-hidden type="label" centered bold style={styles.onlyTitle}>
          {currentPosition.title}
        </Text>
      )}
    </View>
  )
}

/** The minimum width of a step for its title. If there is less space, only the current step has a title. */
const MIN_TITLE_WIDTH = normalize(72)
const CIRCLE = normalize(25)
const STROKE = 2.5
const DOT = normalize(10)

const styles = StyleSheet.create({
  bar: { paddingVertical: 10, backgroundColor: COLORS.HEADER },
  steps: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: '100%',
    maxWidth: DeviceScale.isTablet()
      ? CONTAINER_SIZE.ADD_TRANSACTION_WIDTH + CONTAINER_SIZE.DASH_BOARD_PADDING * 2
      : undefined,
  },
  step: { flex: 1, alignItems: 'center', gap: SPACING.SPACING_4 },
  /** Connects the previous circle to this one. */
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
  onlyTitle: { paddingTop: SPACING.SPACING_4 },
})
