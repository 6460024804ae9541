/*
 * Lays out one line with a member's picture, name and optional labels on one side and the caller's
 * content on the other. The member is first resolved through the lookup hook, which supplies the
 * name and picture to show. Whether the member is the user is decided by the caller, while the
 * former-member label is worked out here.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { LabelWithAmount } from '@/components/FittedText/LabelWithAmount'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { TransactionMember } from '@/core/types/transaction'
import { useMemberLookup } from '@/feature/shared/Members/useMemberLookup'
import { RoundedMemberPicture } from './RoundedMemberPicture'

interface MemberRowProps {
  member: TransactionMember
  /**
   * Only adds the label after the name. The row does not compare ids, so the caller has to.
   */
  isYou?: boolean
  /**
   * Applies to the name alone. The labels after it keep their own colours.
   */
  nameColor?: string
  /** Set for members who were removed. */
  lineThrough?: boolean
  /** Content at the end of the line, usually an amount. */
  children?: ReactNode
}

/** Row with a member's picture and name. */
export function MemberRow({
  member,
  isYou = false,
  nameColor,
  lineThrough,
  children,
}: MemberRowProps) {
  const { t } = useTranslate()
  // The lookup takes the whole member for name and picture, but only the id for the former-member
  // check.
  const { getMemberInfo, isFormer } = useMemberLookup()
  const { name, picture } = getMemberInfo(member)

  // The two labels are independent, so a former member who is also the user gets both.
  return (
    <View style={styles.line}>
      <RoundedMemberPicture uri={picture} />
      <LabelWithAmount amount={children}>
        <View style={styles.names}>
          <Text type="body2" numberOfLines={3} color={nameColor} lineThrough={lineThrough}>
            {name}
          </Text>
          {isYou && <Text type="body2">({t('transactionCRUD.you')})</Text>}
          {isFormer(member.memberId) && (
            <Text type="body3" color={COLORS.NEUTRAL50}>
              ({t('transactionDetail.deactivated')})
            </Text>
          )}
        </View>
      </LabelWithAmount>
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_8 },
  /** Labels that do not fit beside the name wrap below it. */
  names: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: SPACING.SPACING_4,
  },
})
