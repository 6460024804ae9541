/*
 * Renders two lists from one change: a row for each share in the new state, then a crossed-out row
 * for each share that exists only in the old state. Both lists rest on the same lookup, which
 * pairs shares by member id, so a member is compared with their own old share even if the two
 * arrays are ordered differently.
 */
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/core/constants'
import type { EditDetail, TransactionMember } from '@/core/types/transaction'
import { category } from '@/core/utils/category'
import { useMemberLookup } from '@/feature/shared/Members/useMemberLookup'
import { MemberRow } from '@/feature/TransactionDetail/widget/MemberRow'
import { TransactionAmount } from '@/feature/TransactionDetail/widget/TransactionAmount'
import { oldTextProps } from './ReplacedValue'

interface ChangedBillSharesProps {
  change: NonNullable<EditDetail['splitFor']>
  categoryType: string
  currency: string
}

/** Shows each member's new and old share of a bill, followed by the removed members. */
export function ChangedBillShares({ change, categoryType, currency }: ChangedBillSharesProps) {
  const { isFormer } = useMemberLookup()
  // A side that is null or missing counts as an empty list. Without `before` no row shows an old
  // amount, and without `after` all old shares end up in `removed`.
  const before = change.before ?? []
  const after = change.after ?? []
  const amountProps = { currency, sign: category(categoryType).symbol }

  // Ids are compared as strings, so an id of 7 matches an id of '7'.
  const findShare = (shares: readonly TransactionMember[], { memberId }: TransactionMember) =>
    shares.find((share) => String(share.memberId) === String(memberId))
  const removed = before.filter((share) => !findShare(after, share))

  return (
    <>
      {after.map((share) => {
        const old = findShare(before, share)
        // A member without an old share does not count as changed. A missing amount equals 0, so
        // 50 to 30 is a change, but missing to 0 is not.
        const isChanged = old !== undefined && (old.amount ?? 0) !== (share.amount ?? 0)
        const color = isChanged ? COLORS.NEUTRAL100 : COLORS.PRIMARY80
        return (
          <MemberRow key={share.memberId} member={share} nameColor={color}>
            <View style={styles.amounts}>
              <TransactionAmount type="body3" {...amountProps} value={share.amount} color={color} />
              {isChanged && (
                <TransactionAmount
                  {...oldTextProps}
                  {...amountProps}
                  value={old.amount}
                  color={isFormer(share.memberId) ? COLORS.NEUTRAL50 : undefined}
                />
              )}
            </View>
          </MemberRow>
        )
      })}
      {removed.map((share) => (
        <MemberRow key={share.memberId} member={share} lineThrough>
          <TransactionAmount {...oldTextProps} type="body3" {...amountProps} value={share.amount} />
        </MemberRow>
      ))}
    </>
  )
}

const styles = StyleSheet.create({ amounts: { alignItems: 'flex-end' } })
