/*
 * Draws one selectable category as a radio row with its icon, translated name and, when selected,
 * a check mark. It keeps no state: the selected code comes in through the props, and a press only
 * reports this row's code to the parent.
 */
import { StyleSheet } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import { CategoryIcon } from '@/feature/shared/CategoryIcon/CategoryIcon'

interface CategoryItemProps {
  /** The category's code. */
  item: string
  /** The code of the selected category. */
  itemSelected?: string
  /**
   * Also called when the row is already selected, so the parent must accept the same code again.
   */
  onSelected: (code: string) => void
}

/** A category in a `RadioGroup`. */
export function CategoryItem({ item, itemSelected, onSelected }: CategoryItemProps) {
  const { tText } = useTranslate()
  // Without a selected code, no row is checked.
  const isSelected = item === itemSelected
  const name = tText(category(item).category)

  // The checked state tells screen readers what the check icon shows visually.
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={name}
      accessibilityState={{ checked: isSelected }}
      onPress={() => onSelected(item)}
      style={styles.row}
    >
      <CategoryIcon code={item} />
      <Text type="body1" style={styles.name}>
        {name}
      </Text>
      {isSelected && <Icon name="check" size={normalize(25)} color={COLORS.SUCCESS50} />}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_12,
    padding: SPACING.SPACING_10,
    borderWidth: 1,
    borderRadius: SPACING.SPACING_12,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
  name: { flex: 1 },
})
