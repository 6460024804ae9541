import type { IconName } from '@/core/constants/iconNames'
import { useTranslate } from '@/core/translation/useTranslate'
import { CONTROL_LABEL } from './controlLabel'

/** The name of a button that shows only an icon, in the current language. */
export function useControlLabel(name: IconName) {
  const { t } = useTranslate()
  const key = CONTROL_LABEL[name]
  return key && t(key)
}
