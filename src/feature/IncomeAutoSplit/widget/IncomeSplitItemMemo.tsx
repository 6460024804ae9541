/*
 * Draws one jar with a minus button, its percentage and a plus button. The row keeps no state: a
 * press reports the jar's type and a direction, and the new percentage comes back through
 * `budget`. The buttons are disabled at the limits, in line with the 0 to 100 range that
 * `changePercentByStep` enforces.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { ButtonIcon } from '@/components/ButtonIcon/ButtonIcon'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize, SPACING } from '@/core/constants'
import type { JarType } from '@/core/constants/categories'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import type { EditedJar } from '@/feature/shared/JarSettings/editedJar'
import { JarSettingCard } from '@/feature/shared/JarSettings/JarSettingCard'

interface IncomeSplitItemProps {
  budget: EditedJar
  /**
   * The direction is only a sign; the size of a step is decided in `splitPercents`. Because the
   * type is passed along, one function serves all rows.
   */
  onChangePercent: (type: JarType, direction: 1 | -1) => void
  /**
   * Absent for a member of the profile, for whom pressing the number does nothing.
   */
  onPressPercent?: () => void
}

/** Row with a jar's percentage. Memoised to avoid rendering all rows after each press. */
export const IncomeSplitItemMemo = memo(function IncomeSplitItem({
  budget: { type, incomeAutoSplitPercent: percent },
  onChangePercent,
  onPressPercent,
}: IncomeSplitItemProps) {
  const { t, tText } = useTranslate()
  // Part of both button labels, so that a screen reader tells which jar a button changes; the
  // icons are the same in every row.
  const name = tText(category(type).category)

  // A missing percentage is shown as blank and 0 as '0%', but both disable the minus button. Plus
  // works from either and leads to 5. The polite live region lets Android read out the new value
  // after a step.
  return (
    <JarSettingCard
      code={type}
      control={
        <View style={styles.steps}>
          <StepButton
            icon="minus"
            label={`${t('control.minus')}: ${name}`}
            disabled={!percent}
            onPress={() => onChangePercent(type, -1)}
          />
          <Text
            type="h5"
            centered
            accessibilityLiveRegion="polite"
            onPress={onPressPercent}
            style={styles.percent}
          >
            {percent === undefined ? '' : `${percent}%`}
          </Text>
          <StepButton
            icon="add"
            label={`${t('control.add')}: ${name}`}
            disabled={percent === 100}
            onPress={() => onChangePercent(type, 1)}
          />
        </View>
      }
    />
  )
})

interface StepButtonProps {
  icon: 'minus' | 'add'
  label: string
  disabled: boolean
  onPress: () => void
}

/**
 * `debounceTime` is 0 so that quick presses all count: going from 50 to 80 takes six of them.
 */
const StepButton = ({ icon, label, disabled, onPress }: StepButtonProps) => (
  <ButtonIcon
    name={icon}
    size={SPACING.SPACING_20}
    color={disabled ? COLORS.NEUTRAL30 : COLORS.NEUTRAL90}
    accessibilityLabel={label}
    debounceTime={0}
    disabled={disabled}
    onPress={onPress}
    style={styles.step}
  />
)

/**
 * Half of it is the corner radius, which makes the buttons round.
 */
const BUTTON_SIZE = normalize(36)

/**
 * The fixed width of `percent` keeps the buttons from moving when the text grows from '5%' to
 * '100%'.
 */
const styles = StyleSheet.create({
  steps: { flexDirection: 'row', alignItems: 'center' },
  step: {
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    borderRadius: BUTTON_SIZE / 2,
    backgroundColor: COLORS.NEUTRAL10,
  },
  percent: { width: normalize(58) },
})
