/*
 * Shows how a bill was divided after an edit, and what differed before. Control goes over the new
 * shares first, looking up the old share of each member to decide whether a second amount is
 * needed, and then over the old shares that have no counterpart in the new list. Both passes use
 * the same amount props, so currency and sign agree in all rows.
 */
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

/** Shows each member's new and former share of a bill, followed by the removed members. */
export function ChangedSplitFor({ change, categoryType, currency }: ChangedSplitForProps) {
  const { isFormer } = useMembers()
  // Null and missing lists become empty ones, so the code below needs no further checks.
  const before = change.before ?? []
  const after = change.after ?? []
  const amountProps = { currency, sign: category(categoryType).symbol }

  // Converting both ids to strings lets a numeric id match the same id stored as text.
  const findShare = (shares: readonly TransactionMember[], { memberId }: TransactionMember) =>
    shares.find((share) => String(share.memberId) === String(memberId))
  // Keeps the order of the old list.
  const removed = before.filter((share) => !findShare(after, share))

  return (
    <>
      {after.map((share) => {
        const old = findShare(before, share)
        // Members who were just added have no old share and so no second amount. With amounts of
        // 20 before and 35 after, both are shown; with 20 twice, only one is.
        const isChanged = old !== undefined && (old.amount ?? 0) !== (share.amount ?? 0)
        const color = isChanged ? COLORS.NEUTRAL100 : COLORS.PRIMARY80
        return (
          <MemberLine key={share.memberId} member={share} nameColor={color}>
            <View style={styles.amounts}>
              <Amount type="body3" {...amountProps} value={share.amount} color={color} />
              {isChanged && (
                <Amount
                  {...oldLook}
                  {...amountProps}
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
          <Amount {...oldLook} type="body3" {...amountProps} value={share.amount} />
        </MemberLine>
      ))}
    </>
  )
}

const styles = StyleSheet.create({ amounts: { alignItems: 'flex-end' } })
