import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { SPACING } from '@/core/constants'
import type { TranslationKey } from '@/core/translation/keys'
import { CardChip } from '@/feature/Chat/card/CardChip'

interface ChoiceChipsProps<Choice> {
  choices: readonly Choice[]
  onChoose: (choice: Choice) => void
}

/** Shows the possible answers to a question as chips. */
export function ChoiceChips<Choice extends { key: string; label: TranslationKey }>({
  choices,
  onChoose,
}: ChoiceChipsProps<Choice>) {
  const isNarrow = useWindowDimensions().width < MIN_WIDTH_FOR_LARGE_TEXT

  return (
    <View style={styles.chips}>
      {choices.map((choice) => (
        <CardChip
          key={choice.key}
          textType={isNarrow ? 'body3' : 'body1'}
          label={choice.label}
          onPress={() => onChoose(choice)}
          style={styles.chip}
        />
      ))}
    </View>
  )
}

/**
 * With large text in a narrow window, each chip would need a row of its own, and the question above
 * would scroll away.
 */
const MIN_WIDTH_FOR_LARGE_TEXT = 360

const styles = StyleSheet.create({
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: SPACING.SPACING_8,
    marginTop: SPACING.SPACING_8,
  },
  chip: { borderRadius: SPACING.SPACING_32 },
})
