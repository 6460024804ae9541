import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import type { TransactionRow } from '@/core/types/transaction'
import { useNamesakes } from '@/core/utils/useNamesakes'
import { HAS_DATE_LINE } from './cardHeight'
import { captionProps } from './TransactionCardLayout'

function getChangeLabel({ isDeleted, transactionEdit }: TransactionRow): TranslationKey {
  if (isDeleted) return 'transactionHistory.deletedBy'
  return transactionEdit?.type === 'new'
    ? 'transactionHistory.createdBy'
    : 'transactionHistory.editedBy'
}

interface LastChangeLabelProps {
  transaction: TransactionRow
  /**
   * Set if the user is no longer involved in the transaction. The name of the member who changed it
   * is then hidden.
   */
  isNameHidden?: boolean
}

/** Shows which member changed a transaction last, and when. */
export function LastChangeLabel({ transaction, isNameHidden = false }: LastChangeLabelProps) {
  const { t, dateFormatter } = useTranslate()
  const { hasNamesakes } = useNamesakes()
  const edit = transaction.transactionEdit
  if (!edit) return null
  const date = dateFormatter(edit.createdAt, 'date')
  if (isNameHidden) return <Text {...captionProps}>{date}</Text>

  // If an email address follows the name, the text needs two lines. The date is then part of the
  // text.
  const hasDateInside = hasNamesakes
  return (
    <View style={styles.change}>
      <Text {...captionProps} numberOfLines={hasDateInside ? 2 : 1} style={styles.changedBy}>
        {`${t(getChangeLabel(transaction))} `}
        <Text
          {...captionProps}
          numberOfLines={undefined}
          lineThrough={edit.isUserDeactivated === true}
        >
          {edit.userProfileName}
        </Text>
        {hasDateInside && ` - ${date}`}
      </Text>
      {!hasDateInside && (
        <Text {...captionProps} style={styles.date}>
          {HAS_DATE_LINE ? date : `\u00a0- ${date}`}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  change: { flexDirection: HAS_DATE_LINE ? 'column' : 'row' },
  // Truncate a long name, but not the date.
  changedBy: { flexShrink: 1 },
  date: { flexShrink: 0 },
})
