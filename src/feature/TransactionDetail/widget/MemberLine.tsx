import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SumBeside } from '@/components/Sum/SumBeside'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { TransactionMember } from '@/core/types/transaction'
import { useMembers } from '@/feature/shared/Members/useMembers'
import { FramedPicture } from './FramedPicture'

interface MemberLineProps {
  member: TransactionMember
  /** Whether the member is the current user. */
  isYou?: boolean
  nameColor?: string
  /** Crosses out the name of a member who was removed. */
  lineThrough?: boolean
  /** Content at the end of the line, usually an amount. */
  children?: ReactNode
}

/** Row with a member's picture and name. */
export function MemberLine({
  member,
  isYou = false,
  nameColor,
  lineThrough,
  children,
}: MemberLineProps) {
  const { t } = useTranslate()
  const { lookOf, isFormer } = useMembers()
  const { name, picture } = lookOf(member)

  return (
    <View style={styles.line}>
      <FramedPicture uri={picture} />
      <SumBeside sum={children}>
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
      </SumBeside>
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
