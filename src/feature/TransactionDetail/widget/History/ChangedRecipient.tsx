/*
 * Draws the old recipient, an arrow and the new recipient next to each other. Both sides go
 * through the same inner component, which looks up the member and passes any other props on to the
 * name, so the caller decides that the old name is crossed out and the new one coloured.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text, type TextProps } from '@/components/Text/Text'
import { COLORS, normalize, SPACING } from '@/core/constants'
import type { EditDetail, TransactionMember } from '@/core/types/transaction'
import { useMemberLookup } from '@/feature/shared/Members/useMemberLookup'
import { RoundedMemberPicture } from '@/feature/TransactionDetail/widget/RoundedMemberPicture'

/** Shows the old and the new recipient of a transfer. */
export function ChangedRecipient({ change }: { change: NonNullable<EditDetail['recipient']> }) {
  return (
    <View style={styles.line}>
      {change.before && <Recipient member={change.before} lineThrough />}
      <Icon name="arrow_right" size={normalize(20)} />
      {change.after && <Recipient member={change.after} color={COLORS.PRIMARY80} />}
    </View>
  )
}

/**
 * The lookup hook runs inside this component, so the parent can leave out a side without changing
 * its own order of hooks.
 */
function Recipient({ member, ...text }: { member: TransactionMember } & TextProps) {
  const { name, picture } = useMemberLookup().getMemberInfo(member)

  return (
    <View style={styles.recipient}>
      <RoundedMemberPicture uri={picture} />
      <View style={styles.name}>
        <Text type="body3" numberOfLines={4} {...text}>
          {name}
        </Text>
      </View>
    </View>
  )
}

/**
 * Both recipients have the same flex, which keeps the arrow in the middle.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_12 },
  recipient: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_8 },
  name: { flex: 1 },
})
