/*
 * Shows the income or expense categories as a radio group and reports the chosen code to the
 * parent. The selection is not stored here: it leaves through `onSelectCategory` and appears as
 * selected only when the parent passes it back as `category`.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native'
import { Form } from '@/components/Form/Form'
import { FieldLabel } from '@/components/Input/FieldLabel'
import { RadioGroup } from '@/components/RadioGroup/RadioGroup'
import { SPACING } from '@/core/constants'
import { EXPENSE_CATEGORIES, INCOME_CATEGORIES } from '@/core/constants/categories'
import { useTranslate } from '@/core/translation/useTranslate'
import { CategoryItem } from '@/feature/shared/CategoryItem/CategoryItem'

interface SelectCategoryProps {
  isIncome?: boolean
  /** The code of the selected category. */
  category?: string
  /**
   * Also called without a tap, after mounting, if no category is set yet.
   */
  onSelectCategory: (code: string) => void
}

/**
 * The step of a transaction form in which the user selects a category. Initially, the first
 * category is selected.
 */
export function SelectCategory({
  isIncome = false,
  category,
  onSelectCategory,
}: SelectCategoryProps) {
  const { t } = useTranslate()
  const categories = isIncome ? INCOME_CATEGORIES : EXPENSE_CATEGORIES

  // An effect event reads the current props, so the effect below needs no dependencies.
  const selectDefault = useEffectEvent(() => {
    if (!category) onSelectCategory(categories[0].key)
  })
  // Runs on mount only: a category that the form already has is kept, and a later change of
  // `isIncome` does not select a new default.
  useEffect(() => selectDefault(), [])

  return (
    <Form style={styles.step}>
      <FieldLabel label={t('transactionCRUD.selectCategory')} />
      <RadioGroup label={t('transactionCRUD.selectCategory')} style={styles.list}>
        {categories.map(({ key }) => (
          <CategoryItem
            key={key}
            item={key}
            itemSelected={category}
            onSelected={onSelectCategory}
          />
        ))}
      </RadioGroup>
    </Form>
  )
}

const styles = StyleSheet.create({
  step: { paddingVertical: SPACING.SPACING_16 },
  list: { gap: SPACING.SPACING_8 },
})
