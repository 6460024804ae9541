import { StyleSheet, View } from 'react-native'
import { Chip } from '@/components/Chip/Chip'
import { SPACING } from '@/core/constants/deviceScale'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'

interface ChoiceChipsProps<Choice> {
  choices: readonly Choice[]
  onChoose: (choice: Choice) => void
}

/** Answers to the assistant's question, one of which is sent by a press. */
export function ChoiceChips<Choice extends { key: string; label: TranslationKey }>({
  choices,
  onChoose,
}: ChoiceChipsProps<Choice>) {
  const { t } = useTranslate()

  return (
    <View style={styles.chips}>
      {choices.map((choice) => (
        <Chip
          key={choice.key}
          textType="body1"
          label={t(choice.label)}
          onPress={() => onChoose(choice)}
          style={styles.chip}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: SPACING.SPACING_8,
    marginTop: SPACING.SPACING_8,
  },
  chip: { borderRadius: SPACING.SPACING_32 },
})
