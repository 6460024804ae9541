/*
 * Shows the jars as a table, with a header above one row per jar. The header and the rows share
 * `tableStyles`, so a change to a column width there moves both.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { JarBudgetRow } from './JarBudgetRow'
import type { JarLayoutProps } from './jarLayoutProps'
import { tableStyles } from './tableStyles'

/**
 * The header starts with an empty cell as wide as the jar column. Without it, the three captions
 * would move left and no longer stand above their amounts.
 */
export function JarBudgetingTableLayout({ selectedJar, ...rest }: JarLayoutProps) {
  const { t } = useTranslate()

  return (
    <View style={styles.table}>
      <View style={[tableStyles.row, styles.header]}>
        <View style={tableStyles.jar} />
        <Text type="caption" centered color={COLORS.NEUTRAL60} style={tableStyles.half}>
          {t('before')}
        </Text>
        <Text type="caption" centered color={COLORS.NEUTRAL60} style={tableStyles.whole}>
          {t('button.add')}
        </Text>
        <Text type="caption" centered color={COLORS.NEUTRAL60} style={tableStyles.half}>
          {t('after')}
        </Text>
      </View>
      {rest.parts.map((part) => (
        <JarBudgetRow key={part.type} part={part} isActive={part.type === selectedJar} {...rest} />
      ))}
    </View>
  )
}

/**
 * `overflow: 'hidden'` clips the header's background to the rounded corners of the table.
 */
const styles = StyleSheet.create({
  table: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: SPACING.SPACING_12,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
  header: { paddingVertical: SPACING.SPACING_6, backgroundColor: COLORS.NEUTRAL10 },
})
