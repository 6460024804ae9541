import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/Avatar/Avatar'
import { Text } from '@/components/Text/Text'
import { SPACING } from '@/core/constants'
import type { TransactionMember } from '@/core/types/transaction'
import { useMemberLookup } from '@/feature/shared/Members/useMemberLookup'

interface AvatarNameMemberItemProps {
  member: TransactionMember
  /** Whether this is the previous recipient, whose name is crossed out. */
  isEditedMember?: boolean
}

/** Shows the name and picture of the member who receives money, or received it before an edit. */
export function AvatarNameMemberItem({
  member,
  isEditedMember = false,
}: AvatarNameMemberItemProps) {
  const { name, picture } = useMemberLookup().getMemberInfo(member)

  return (
    <View style={styles.member}>
      <Avatar
        avatarUri={picture}
        width={PICTURE_SIZE}
        height={PICTURE_SIZE}
        defaultAvatarSize={PICTURE_SIZE}
      />
      <Text
        type="body3"
        numberOfLines={3}
        bold={!isEditedMember}
        primary={!isEditedMember}
        lineThrough={isEditedMember}
        style={styles.name}
      >
        {name}
      </Text>
    </View>
  )
}

const PICTURE_SIZE = SPACING.SPACING_20

const styles = StyleSheet.create({
  member: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: SPACING.SPACING_8 },
  name: { flexShrink: 1 },
})
