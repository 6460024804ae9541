import type { StyleProp, ViewStyle } from 'react-native'
import { MemberPicture } from '@/components/Avatar/MemberPicture'
import { FieldButton } from '@/components/FieldButton/FieldButton'
import { DeviceScale, normalize } from '@/core/constants'

interface MemberSelectProps {
  label: string
  /** While nobody is chosen, what to do. */
  memberName: string
  userProfileAvatar?: string | null
  isSelected?: boolean
  /** Draws a star after the label. */
  isRequire?: boolean
  errorMessage?: string
  /** Opens the list of members. */
  onPress?: () => void
  /** Of the frame. */
  style?: StyleProp<ViewStyle>
}

/** The field of a member, who is chosen from a list. */
export function MemberSelect({
  memberName,
  userProfileAvatar,
  isSelected = false,
  ...field
}: MemberSelectProps) {
  const hasAvatar = isSelected || !!userProfileAvatar

  return (
    <FieldButton {...field} value={memberName} isPlaceholder={!hasAvatar} icon="chevron_down">
      {hasAvatar && <MemberPicture uri={userProfileAvatar} size={PICTURE} />}
    </FieldButton>
  )
}

const PICTURE = normalize(DeviceScale.isTablet() ? 30 : 24)
