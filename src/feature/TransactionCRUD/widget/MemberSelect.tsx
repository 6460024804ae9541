import type { StyleProp, ViewStyle } from 'react-native'
import { MemberAvatar } from '@/components/Avatar/MemberAvatar'
import { PickerField } from '@/components/PickerField/PickerField'
import { DeviceScale, normalize } from '@/core/constants'

interface MemberSelectProps {
  label: string
  /** The name of the selected member, or a placeholder. */
  memberName: string
  userProfileAvatar?: string | null
  isSelected?: boolean
  /** Shows an asterisk after the label. */
  isRequire?: boolean
  errorMessage?: string
  /** Opens the list of members. */
  onPress?: () => void
  /** Style of the frame. */
  style?: StyleProp<ViewStyle>
}

/** Field that shows a member and opens a list to select one. */
export function MemberSelect({
  memberName,
  userProfileAvatar,
  isSelected = false,
  ...field
}: MemberSelectProps) {
  const hasAvatar = isSelected || !!userProfileAvatar

  return (
    <PickerField {...field} value={memberName} isPlaceholder={!hasAvatar} icon="chevron_down">
      {hasAvatar && <MemberAvatar uri={userProfileAvatar} size={PICTURE_SIZE} />}
    </PickerField>
  )
}

const PICTURE_SIZE = normalize(DeviceScale.isTablet() ? 30 : 24)
