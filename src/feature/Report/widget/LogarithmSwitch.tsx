/*
 * Renders one translated text as a level 2 heading for screen readers; it takes no props and keeps
 * no state, so nothing is switched here.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/Text/Text'
import { SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

/** Heading of the bar chart. */
export const LogarithmSwitch = () => (
  <Text type="h4" accessibilityRole="header" aria-level={2} style={styles.heading}>
    {useTranslate().t('report.overview')}
  </Text>
)

const styles = StyleSheet.create({ heading: { paddingHorizontal: SPACING.SPACING_16 } })
