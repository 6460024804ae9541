import type { IconName } from '@/core/constants/iconNames'
import { useTranslate } from '@/core/translation/useTranslate'
import { ICON_BUTTON_LABELS } from './iconButtonLabels'

/** Returns the label that screen readers announce for an icon button, or undefined if the icon has none. */
export function useIconButtonLabel(name: IconName) {
  const { t } = useTranslate()
  const key = ICON_BUTTON_LABELS[name]
  return key && t(key)
}
