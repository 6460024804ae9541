import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/core/constants'
import type { EditDetail, TransactionMember } from '@/core/types/transaction'
import { category } from '@/core/utils/category'
import { useMembers } from '@/feature/shared/Members/useMembers'
import { Amount } from '@/feature/TransactionDetail/widget/Amount'
import { MemberLine } from '@/feature/TransactionDetail/widget/MemberLine'
import { oldLook } from './OldText'

interface ChangedSplitForProps {
  change: NonNullable<EditDetail['splitFor']>
  categoryType: string
  currency: string
}

/** Each member's share of a bill after the change, and behind them who was taken out. */
export function ChangedSplitFor({ change, categoryType, currency }: ChangedSplitForProps) {
  const { isFormer } = useMembers()
  const before = change.before ?? []
  const after = change.after ?? []
  const money = { currency, sign: category(categoryType).symbol }

  const shareOf = (shares: readonly TransactionMember[], { memberId }: TransactionMember) =>
    shares.find((share) => String(share.memberId) === String(memberId))
  const removed = before.filter((share) => !shareOf(after, share))

  return (
    <>
      {after.map((share) => {
        const old = shareOf(before, share)
        const isChanged = old !== undefined && (old.amount ?? 0) !== (share.amount ?? 0)
        const color = isChanged ? COLORS.NEUTRAL100 : COLORS.PRIMARY80
        return (
          <MemberLine key={share.memberId} member={share} nameColor={color}>
            <View style={styles.amounts}>
              <Amount type="body3" {...money} value={share.amount} color={color} />
              {isChanged && (
                <Amount
                  {...oldLook}
                  {...money}
                  value={old.amount}
                  color={isFormer(share.memberId) ? COLORS.NEUTRAL50 : undefined}
                />
              )}
            </View>
          </MemberLine>
        )
      })}
      {removed.map((share) => (
        <MemberLine key={share.memberId} member={share} lineThrough>
          <Amount {...oldLook} type="body3" {...money} value={share.amount} />
        </MemberLine>
      ))}
    </>
  )
}

const styles = StyleSheet.create({ amounts: { alignItems: 'flex-end' } })
