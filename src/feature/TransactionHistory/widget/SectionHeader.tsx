/*
 * Draws the heading of a section at a fixed height, with a label built from the section's id and
 * the current translation.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { SectionId } from '@/core/types/transaction'
import { getLabelGroupByTransactionsHistory } from '@/core/utils/labels'
import { LIST_MARGIN } from '@/feature/TransactionHistory/listMargin'

/**
 * HistoryList passes this height to the list as the size of each heading, so the style below must
 * use the same value. The single text line keeps a long label from needing more.
 */
export const HEADER_HEIGHT = normalize(36)

/** Heading with the day, week or month of the rows below it. */
export const SectionHeader = ({ groupId }: { groupId: SectionId }) => (
  <View style={styles.header}>
    <Text type="h5" bold numberOfLines={1} accessibilityRole="header" aria-level={2}>
      {getLabelGroupByTransactionsHistory(groupId, useTranslate())}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  header: {
    justifyContent: 'center',
    height: HEADER_HEIGHT,
    paddingRight: SPACING.SPACING_16,
    paddingLeft: LIST_MARGIN,
    backgroundColor: COLORS.INFO10,
  },
})
