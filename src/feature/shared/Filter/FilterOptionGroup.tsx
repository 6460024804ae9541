/*
 * Draws a titled group of chips and works out the next selection when one is pressed. The
 * selection belongs to the parent: onChange receives the complete new list of keys, not just the
 * difference, and the chips change once that list comes back as selected. The optional button in
 * the heading selects or clears everything at once.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Chip } from '@/components/Chip/Chip'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { SPACING } from '@/core/constants'
import type { IconName } from '@/core/constants/iconNames'
import { useTranslate } from '@/core/translation/useTranslate'

/**
 * Apart from the key and the picture, all fields are passed to the Chip as props, so their names
 * must match its props.
 */
interface FilterOption {
  /** A category's code, a tag or a member's id. */
  key: string
  label: string
  icon?: IconName
  iconColor?: string
  picture?: ReactNode
  lineThrough?: boolean
}

interface FilterOptionGroupProps {
  title: string
  options: readonly FilterOption[]
  /** The keys of the selected options. */
  selected: readonly string[]
  onChange: (selected: string[]) => void
  hasSelectAll?: boolean
  /** Shown after the last option. */
  children?: ReactNode
}

/** A group of filter options, of which the user can select several. */
export function FilterOptionGroup({
  title,
  options,
  selected,
  onChange,
  hasSelectAll = false,
  children,
}: FilterOptionGroupProps) {
  const { t } = useTranslate()
  // Compares the options with the selection, not the counts. With options a and b, a selection of
  // a, b and x still counts as all selected.
  const isAllSelected = options.every(({ key }) => selected.includes(key))
  const selectAllText = t(isAllSelected ? 'filter.deselectAll' : 'filter.selectAll')

  // Keeps the order of selection: with 2 selected, pressing 7 gives 2, 7, and pressing 2 then
  // gives 7. Selected keys without a visible option are kept, whereas the select all button
  // replaces the entire list.
  const toggle = (key: string) =>
    onChange(
      selected.includes(key)
        ? selected.filter((selectedKey) => selectedKey !== key)
        : [...selected, key],
    )

  // Without options, the title and the children are hidden too. This return must stay below the
  // hook, because hooks have to run in the same order on each render.
  if (options.length === 0) return null
  return (
    <View role="group" accessibilityLabel={title} style={styles.group}>
      <View style={styles.heading}>
        <Text type="subhead">{title}</Text>
        {hasSelectAll && (
          <Touchable
            accessibilityLabel={`${selectAllText}: ${title}`}
            debounceTime={0}
            hitSlop={SPACING.SPACING_10}
            onPress={() => onChange(isAllSelected ? [] : options.map(({ key }) => key))}
          >
            <Text type="h6" primary>
              {selectAllText}
            </Text>
          </Touchable>
        )}
      </View>
      <View style={styles.options}>
        {options.map(({ key, picture, ...option }) => (
          <Chip
            {...option}
            key={key}
            isSelected={selected.includes(key)}
            onPress={() => toggle(key)}
          >
            {picture}
          </Chip>
        ))}
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  group: { gap: SPACING.SPACING_12 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  options: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACING.SPACING_8 },
})
