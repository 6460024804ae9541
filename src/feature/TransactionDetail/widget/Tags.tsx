/*
 * Shows a transaction's tags as wrapping chips in a card, or a centred note if there are none. The
 * edit handler reaches the card only if editing is allowed.
 */
import { StyleSheet, View } from 'react-native'
import { Chip } from '@/components/Chip/Chip'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { DetailCard } from './DetailCard'

interface TagsProps {
  /**
   * Each tag's text is also its React key, so a tag must not occur twice in one list. The order
   * given is the order shown.
   */
  tags: readonly string[]
  isAllowEdit: boolean
  onPressEditTag: () => void
}

export function Tags({ tags, isAllowEdit, onPressEditTag }: TagsProps) {
  const { t } = useTranslate()

  return (
    <DetailCard
      title={t('transactionDetail.tags')}
      onPressEdit={isAllowEdit ? onPressEditTag : undefined}
    >
      {tags.length > 0 ? (
        <View style={styles.chips}>
          {tags.map((tag) => (
            <Chip key={tag} icon="tags" label={tag} />
          ))}
        </View>
      ) : (
        <Text type="h6" centered color={COLORS.NEUTRAL50}>
          {t('transactionDetail.noTagAdded')}
        </Text>
      )}
    </DetailCard>
  )
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.SPACING_8 },
})
