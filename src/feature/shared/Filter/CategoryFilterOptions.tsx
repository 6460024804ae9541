/*
 * Shows the income and expense categories as two groups of chips. It holds no selection itself:
 * the selected keys come in through the options, and each change goes out as a partial object with
 * only the affected field, which the parent merges into the rest.
 */
import { EXPENSE_CATEGORIES, INCOME_CATEGORIES } from '@/core/constants/categories'
import { useTranslate } from '@/core/translation/useTranslate'
import type { FilterOptions } from '@/core/types/filterOptions'
import { category } from '@/core/utils/category'
import { FilterOptionGroup } from './FilterOptionGroup'

export interface FilterSectionProps {
  options: FilterOptions
  onChange: (changes: Partial<FilterOptions>) => void
}

/** The filter options for income and expense categories. */
export function CategoryFilterOptions({ options, onChange }: FilterSectionProps) {
  const { t, tText } = useTranslate()
  // The key is what ends up in incomeTypes or expenseTypes. The translated name is only displayed,
  // so a change of language does not affect the selection.
  const toOption = ({ key }: { key: string }) => {
    const { category: name, icon, color } = category(key)
    return { key, label: tText(name), icon, iconColor: color }
  }

  return (
    <>
      <FilterOptionGroup
        hasSelectAll
        title={t('filter.incomeTypes')}
        options={INCOME_CATEGORIES.map(toOption)}
        selected={options.incomeTypes}
        onChange={(incomeTypes) => onChange({ incomeTypes })}
      />
      <FilterOptionGroup
        hasSelectAll
        title={t('filter.expenseTypes')}
        options={EXPENSE_CATEGORIES.map(toOption)}
        selected={options.expenseTypes}
        onChange={(expenseTypes) => onChange({ expenseTypes })}
      />
    </>
  )
}
