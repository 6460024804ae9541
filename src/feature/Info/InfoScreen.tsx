/*
 * Lists the version and the build number from `deviceInfo` as two rows that look like one card,
 * because the first row rounds the top corners and the last row the bottom ones.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { COLORS, COLUMN, SPACING } from '@/core/constants'
import { deviceInfo } from '@/core/platform/deviceInfo'
import { useTranslate } from '@/core/translation/useTranslate'
import { InfoItem } from './widget/InfoItem'

/** Shows the installed version of the app. */
export function InfoScreen() {
  const { t } = useTranslate()

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.card}>
      <InfoItem label={t('menu.version')} value={deviceInfo.appVersion} isBorderTopRadius />
      <InfoItem label={t('menu.build')} value={deviceInfo.buildNumber} isBorderBottomRadius />
    </ScrollView>
  )
}

/**
 * The gap of 1 lets the background of the screen show between the rows, which looks like a
 * dividing line.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
  card: {
    ...COLUMN.PAGE,
    gap: 1,
    padding: SPACING.SPACING_16,
  },
})
