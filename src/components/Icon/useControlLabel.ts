import type { IconName } from '@/core/constants/iconNames'
import { useTranslate } from '@/core/translation/useTranslate'
import { CONTROL_LABELS } from './controlLabels'

/** Returns the translated name of an icon-only button, or undefined if its icon has none. */
export function useControlLabel(name: IconName) {
  const { t } = useTranslate()
  const key = CONTROL_LABELS[name]
  return key && t(key)
}
