/*
 * Shows the new type above the old one, which is smaller and crossed out. One helper supplies the
 * text, colour and case of both.
 */
import { Text, type TextProps } from '@/components/Text/Text'
import { COLORS } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { EditDetail } from '@/core/types/transaction'
import { getTransactionType } from '@/core/utils/labels'
import { ChangeRow } from './ChangeRow'

/** Shows the new and the old type of a transaction: income or expense. */
export function ChangedTransactionType({
  change,
}: {
  change: NonNullable<EditDetail['transactionType']>
}) {
  const { t } = useTranslate()
  // Any type other than 'INCOME' gets the warning colour, null included. The text is passed as
  // `children`, which is why the elements below have no content of their own.
  const getTextProps = (type?: string | null): TextProps => ({
    uppercase: true,
    color: type === 'INCOME' ? COLORS.SUCCESS50 : COLORS.WARNING50,
    children: t(getTransactionType(type)),
  })

  return (
    <ChangeRow label={t('transactionCRUD.transactionType')}>
      <Text type="h6" {...getTextProps(change.after)} />
      <Text type="caption" lineThrough {...getTextProps(change.before)} />
    </ChangeRow>
  )
}
