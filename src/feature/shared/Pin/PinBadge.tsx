import type { StyleProp, ViewStyle } from 'react-native'
import { Iconography } from '@/components/Iconography/Iconography'
import { COLORS, SPACING } from '@/core/constants'
import type { IconName } from '@/core/constants/iconNames'
import { useTranslate } from '@/core/translation/useTranslate'

/** What the badge does: add the pin to the quick pins, remove it from them, or open a menu. */
export type PinAction = 'add' | 'remove' | 'more'

const BADGE_STYLES: Record<
  PinAction,
  { name: IconName; iconColor: string; backgroundColor: string }
> = {
  add: { name: 'add', iconColor: COLORS.NEUTRAL100, backgroundColor: COLORS.PRIMARY60 },
  remove: { name: 'close', iconColor: COLORS.NEUTRAL0, backgroundColor: COLORS.DANGER50 },
  more: { name: 'more_vertical', iconColor: COLORS.NEUTRAL100, backgroundColor: COLORS.NEUTRAL10 },
}

interface PinBadgeProps {
  action: PinAction
  /** The pin's title. */
  title: string
  disabled?: boolean
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** A small round button at the corner of a pin. */
export function PinBadge({ action, title, disabled, onPress, style }: PinBadgeProps) {
  const { t } = useTranslate()
  const accessibilityLabels = {
    add: `${t('control.add')}: ${title}`,
    remove: t('control.remove', { name: title }),
    more: `${t('control.more')}: ${title}`,
  }

  return (
    <Iconography
      {...BADGE_STYLES[action]}
      accessibilityLabel={accessibilityLabels[action]}
      size={SPACING.SPACING_20}
      iconSize={SPACING.SPACING_12}
      disabled={disabled}
      onPress={onPress}
      style={style}
    />
  )
}
