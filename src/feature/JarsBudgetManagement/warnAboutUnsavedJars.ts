import { showToast } from '@/components/ToastMessage/showToast'
import TranslateService from '@/core/translation/TranslateService'
import type { BudgetJar } from '@/core/types/jar'
import { category } from '@/core/utils/category'
import type { EditedJar } from '@/feature/shared/JarSettings/editedJar'

const TOAST_DURATION = 6000

/**
 * Warns the user if the server has rejected new jar amounts. This happens if a transaction or
 * another member has changed the jar in the meantime.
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
