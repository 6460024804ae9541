import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { EditDetail } from '@/core/types/transaction'
import { category } from '@/core/utils/category'
import { CategoryMark } from '@/feature/shared/CategoryMark/CategoryMark'
import { ChangedLine } from './ChangedLine'
import { OldText } from './OldText'

export function ChangedCategory({ change }: { change: NonNullable<EditDetail['category']> }) {
  const { t, tText } = useTranslate()
  const { before, after } = change
  const getName = (code: string) => tText(category(code).category)

  return (
    <ChangedLine label={t('transactionCRUD.category')}>
      {after && (
        <View style={styles.category}>
          <CategoryMark code={after} size={normalize(16)} />
          <Text type="h6">{getName(after)}</Text>
        </View>
      )}
      {before && (
        <View style={styles.category}>
          <CategoryMark code={before} size={normalize(10)} />
          <OldText>{getName(before)}</OldText>
        </View>
      )}
    </ChangedLine>
  )
}

const styles = StyleSheet.create({
  category: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_6 },
})
