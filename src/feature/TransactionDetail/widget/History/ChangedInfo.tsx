/*
 * Compares the old and new values of the basic fields and shows a row for each one that differs.
 * The amount has its own branch because it needs a currency and a sign, while the other fields are
 * reduced to a label and two texts that share one filter and one layout.
 */
import { Text } from '@/components/Text/Text'
import { useTranslate } from '@/core/translation/useTranslate'
import type { EditDetail, EditedInfo } from '@/core/types/transaction'
import { category } from '@/core/utils/category'
import { TransactionAmount } from '@/feature/TransactionDetail/widget/TransactionAmount'
import { ChangeRow } from './ChangeRow'
import { oldTextProps, ReplacedValue } from './ReplacedValue'

interface ChangedInfoProps {
  change: NonNullable<EditDetail['info']>
  categoryType: string
}

interface ChangedText {
  label: string
  now?: string | number
  old?: string | number
}

/** Shows the changes of the amount, currency, note and date. */
export function ChangedInfo({ change, categoryType }: ChangedInfoProps) {
  const { t, dateFormatter } = useTranslate()
  const before: Partial<EditedInfo> = change.before ?? {}
  const after: Partial<EditedInfo> = change.after ?? {}
  const { symbol } = category(categoryType)
  // The key type requires an entry for every edited field except the amount, so adding a field to
  // `EditedInfo` fails to compile until it is handled here.
  const texts: Record<Exclude<keyof EditedInfo, 'amount'>, ChangedText> = {
    currency: { label: t('transactionCRUD.currency'), now: after.currency, old: before.currency },
    description: {
      label: t('transactionCRUD.note'),
      now: after.description,
      old: before.description,
    },
    date: {
      label: t('transactionCRUD.dateTransaction'),
      now: after.date && dateFormatter(after.date, 'date'),
      old: before.date && dateFormatter(before.date, 'date'),
    },
  }
  // Undefined and empty texts count as equal, so clearing an already empty note gives no row.
  // Dates are compared after formatting, so two values that format to the same day give none
  // either.
  const changedTexts = Object.values(texts).filter(({ now, old }) => (now || '') !== (old || ''))

  // Each amount uses the currency of its own side. Going from 100 USD to 100 EUR shows only the
  // currency row, since the numbers are equal.
  return (
    <>
      {(after.amount ?? 0) !== (before.amount ?? 0) && (
        <ChangeRow label={t('transactionCRUD.amount')}>
          <TransactionAmount
            type="h6"
            value={after.amount}
            currency={after.currency}
            sign={symbol}
          />
          <TransactionAmount
            {...oldTextProps}
            value={before.amount}
            currency={before.currency}
            sign={symbol}
          />
        </ChangeRow>
      )}
      {changedTexts.map(({ label, now, old }) => (
        <ChangeRow key={label} label={label}>
          {now ? <Text type="body3">{now}</Text> : null}
          {old ? <ReplacedValue>{old}</ReplacedValue> : null}
        </ChangeRow>
      ))}
    </>
  )
}
