/*
 * Shows a category change as one labelled row with the new category above the old one, which is
 * smaller. Each side is rendered only if its code is set, so a change with a single side still
 * gives a valid row. The icon and the name of a side come from the same code, which keeps them in
 * step.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { EditDetail } from '@/core/types/transaction'
import { category } from '@/core/utils/category'
import { CategoryIcon } from '@/feature/shared/CategoryIcon/CategoryIcon'
import { ChangeRow } from './ChangeRow'
import { ReplacedValue } from './ReplacedValue'

export function ChangedCategory({ change }: { change: NonNullable<EditDetail['category']> }) {
  const { t, tText } = useTranslate()
  const { before, after } = change
  // The lookup result holds a text of its own under `category`, and that text is what gets
  // translated, not the code.
  const getName = (code: string) => tText(category(code).category)

  return (
    <ChangeRow label={t('transactionCRUD.category')}>
      {after && (
        <View style={styles.category}>
          <CategoryIcon code={after} size={normalize(16)} />
          <Text type="h6">{getName(after)}</Text>
        </View>
      )}
      {before && (
        <View style={styles.category}>
          <CategoryIcon code={before} size={normalize(10)} />
          <ReplacedValue>{getName(before)}</ReplacedValue>
        </View>
      )}
    </ChangeRow>
  )
}

const styles = StyleSheet.create({
  category: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_6 },
})
