/*
 * Draws the periods as a row of text buttons that form one radio group. The choice lives in the
 * parent: a press reports a key, and the highlight moves only once that key comes back as
 * `timeRange`.
 */
import { StyleSheet, View } from 'react-native'
import { RadioGroup } from '@/components/RadioGroup/RadioGroup'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { STORY_PERIODS, type StoryPeriodKey } from '@/feature/Dashboard/moneyStoryPeriod'

interface RangeButtonsProps {
  timeRange: StoryPeriodKey
  /**
   * Also called for the period that is already chosen.
   */
  onPress: (key: StoryPeriodKey) => void
}

export function RangeButtons({ timeRange, onPress }: RangeButtonsProps) {
  const { t } = useTranslate()

  // A bar precedes each entry except the first, so three periods would get two bars. Screen
  // readers skip the bars.
  return (
    <RadioGroup label={t('dashboard.moneyStory')} style={styles.row}>
      {STORY_PERIODS.map((key, index) => {
        // Sets the state for screen readers as well as the font and colour, so the two cannot
        // disagree.
        const isChosen = key === timeRange
        return (
          <View key={key} style={styles.row}>
            {index > 0 && (
              <Text aria-hidden type="body3" gray>
                |
              </Text>
            )}
            <Touchable
              accessibilityRole="radio"
              accessibilityState={{ checked: isChosen }}
              hitSlop={HIT_SLOP}
              onPress={() => onPress(key)}
            >
              <Text
                type={isChosen ? 'h6' : 'body3'}
                color={isChosen ? COLORS.PRIMARY80 : COLORS.NEUTRAL60}
              >
                {t(key)}
              </Text>
            </Touchable>
          </View>
        )
      })}
    </RadioGroup>
  )
}

/**
 * Grows the press area only up and down. Sideways it would reach over the neighbouring periods.
 */
const HIT_SLOP = { top: SPACING.SPACING_10, bottom: SPACING.SPACING_10 }

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_6 },
})
