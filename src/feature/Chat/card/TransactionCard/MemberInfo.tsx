import type { TextProps } from '@/components/Text/Text'
import { useTranslate } from '@/core/translation/useTranslate'
import type { Transaction } from '@/core/types/transaction'
import type { getGroupTransactionSummary } from '@/feature/shared/TransactionCard/getGroupTransactionSummary'
import { MemberNames } from '@/feature/shared/TransactionCard/MemberNames'

interface MemberInfoProps extends TextProps {
  transaction: Transaction
  summary: ReturnType<typeof getGroupTransactionSummary>
}

/**
 * Shows the names of the other members in a group's transaction. If the user paid a bill, shows
 * everybody who shares it.
 */
export function MemberInfo({
  transaction: { splitFor, paidBy },
  summary: { kind, caption, others },
  ...text
}: MemberInfoProps) {
  const { t } = useTranslate()
  const members = { 'self-paid': splitFor ?? [], 'other-paid': [paidBy] }

  return (
    <MemberNames
      {...text}
      caption={t(caption)}
      members={kind === 'self-paid' || kind === 'other-paid' ? members[kind] : others}
    />
  )
}
