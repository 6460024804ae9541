/*
 * Draws the card with a transaction's category: it looks up the icon, colour and name for the
 * category's key and lays them out in a DetailCard.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { category, getColorByIcon } from '@/core/utils/category'
import { DetailCard } from './DetailCard'

interface CategoryInfoProps {
  categoryType: string
  isAllowEdit: boolean
  onPressEditCategory: () => void
}

export function CategoryInfo({
  categoryType,
  isAllowEdit,
  onPressEditCategory,
}: CategoryInfoProps) {
  const { t, tText } = useTranslate()
  // The name is renamed because the lookup function is itself called category.
  const { icon, color, category: name } = category(categoryType)

  // Leaving onPressEdit undefined is what removes the edit button, since DetailCard draws it only
  // for a given handler.
  return (
    <DetailCard
      title={t('transaction.category')}
      onPressEdit={isAllowEdit ? onPressEditCategory : undefined}
    >
      <View style={styles.line}>
        {icon && (
          <View style={[styles.mark, { backgroundColor: getColorByIcon(color) }]}>
            <Icon name={icon} size={normalize(20)} color={color} />
          </View>
        )}
        <Text type="body2" style={styles.name}>
          {tText(name)}
        </Text>
      </View>
    </DetailCard>
  )
}

/**
 * The name takes the rest of the row, so a long one wraps beside the icon.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_8 },
  mark: { padding: SPACING.SPACING_6, borderRadius: SPACING.SPACING_8 },
  name: { flex: 1 },
})
