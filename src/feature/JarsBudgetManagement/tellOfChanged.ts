import { showToast } from '@/components/ToastMessage/showToast'
import TranslateService from '@/core/translation/TranslateService'
import type { BudgetJar } from '@/core/types/jar'
import { category } from '@/core/utils/category'
import type { EditedJar } from '@/feature/shared/JarSettings/editedJar'

const READING_TIME = 6000

/**
 * The server takes an amount only for a jar that still holds what the person saw in it. Says which jars have
 * been changed meanwhile, by a record or by another member, and show something else than what was typed.
 */
export function tellOfChanged(typed: readonly EditedJar[], present: readonly BudgetJar[] = []) {
  const { t, tText } = TranslateService.getTranslation()
  const changed = present.filter(({ type, amount }) =>
    typed.some((jar) => jar.type === type && Number(jar.amount) !== amount),
  )
  if (changed.length === 0) return
  const jars = changed.map(({ type }) => tText(category(type).category)).join(', ')
  showToast({
    type: 'warning',
    text1: t('jarsBudgetManagement.changedMeanwhile', { jars }),
    visibilityTime: READING_TIME,
  })
}
