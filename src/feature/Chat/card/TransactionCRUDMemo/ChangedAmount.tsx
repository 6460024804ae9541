/*
 * Formats both amounts of a change with one helper and aligns them to the right of a label, the
 * new one in bold above the old one.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { TransactionChange } from './transactionChange'

/**
 * `Required` makes both sides mandatory, because each of them is formatted without a check.
 */
interface ChangedAmountProps extends Required<TransactionChange> {
  sign?: '+'
}

/** Shows the new amount of a transaction, and the old one crossed out below it. */
export function ChangedAmount({ before, after, sign }: ChangedAmountProps) {
  const { t } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  // Each side brings its own currency, so an edit from one currency to another shows both
  // correctly. The sign is put before both amounts, or nothing if it is left out.
  const format = ({ amount: value, currency: currencyCode }: TransactionChange['after']) =>
    (sign ?? '') + formatCurrencyIncludeUnitAndSymbol({ value, currencyCode })

  return (
    <View style={styles.row}>
      <Text type="body3">{t('transactionCRUD.amount')}:</Text>
      <View style={styles.amounts}>
        <Text type="body3" bold>
          {format(after)}
        </Text>
        <Text type="body3" danger lineThrough>
          {format(before)}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  amounts: { alignItems: 'flex-end' },
})
