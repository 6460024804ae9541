/*
 * Renders one radio row per choice for a panel that owns the selection. A tap returns the numeric
 * code of the row, and the check mark follows once the parent passes that code back as selected.
 */
import { StyleSheet } from 'react-native'
import { Radio } from '@/components/Radio/Radio'
import { RadioGroup } from '@/components/RadioGroup/RadioGroup'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { SPACING } from '@/core/constants/deviceScale'
import type { sort } from '@/core/translation/en/sort'
import { useTranslate } from '@/core/translation/useTranslate'

interface SortChoicesProps {
  /** Screen readers announce this name before the options. */
  label: string
  /**
   * The key picks the translation below `sort.`, used for both the visible text and the screen
   * reader label. The value is the code that is compared and returned.
   */
  choices: readonly { key: keyof typeof sort; value: number }[]
  /**
   * With null, or a code that isn't among the choices, no row is checked.
   */
  selected: number | null
  onSelect: (code: number) => void
}

/**
 * Tapping the row that is already checked calls onSelect again, so callers must cope with repeated
 * codes.
 */
export function SortChoices({ label, choices, selected, onSelect }: SortChoicesProps) {
  const { t } = useTranslate()

  return (
    <RadioGroup label={label}>
      {choices.map(({ key, value }, index) => (
        <Touchable
          // biome-ignore lint/suspicious/noArrayIndexKey: other choices reuse the same rows
          key={index}
          accessibilityRole="radio"
          accessibilityLabel={t(`sort.${key}`)}
          accessibilityState={{ checked: value === selected }}
          onPress={() => onSelect(value)}
          style={styles.row}
        >
          <Text type="body1" style={styles.text}>
            {t(`sort.${key}`)}
          </Text>
          <Radio checked={value === selected} />
        </Touchable>
      ))}
    </RadioGroup>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_12,
    paddingVertical: SPACING.SPACING_10,
  },
  text: { flex: 1 },
})
