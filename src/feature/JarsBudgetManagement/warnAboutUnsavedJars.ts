import { showToast } from '@/components/ToastMessage/showToast'
import TranslateService from '@/core/translation/TranslateService'
import type { BudgetJar } from '@/core/types/jar'
import { category } from '@/core/utils/category'
import type { EditedJar } from '@/feature/shared/JarSettings/editedJar'

const TOAST_DURATION = 6000

/**
 * Warns about jars whose new amount was not saved. The server rejects an amount if a transaction or
 * another member has changed the jar since the user saw it.
 */
export function warnAboutUnsavedJars(
  editedJars: readonly EditedJar[],
  savedJars: readonly BudgetJar[] = [],
) {
  const { t, tText } = TranslateService.getTranslation()
  const changed = savedJars.filter(({ type, amount }) =>
    editedJars.some((jar) => jar.type === type && Number(jar.amount) !== amount),
  )
  if (changed.length === 0) return
  const jars = changed.map(({ type }) => tText(category(type).category)).join(', ')
  showToast({
    type: 'warning',
    text1: t('jarsBudgetManagement.changedMeanwhile', { jars }),
    visibilityTime: TOAST_DURATION,
  })
}
