import { Image, StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { SCALEWIDTH, SPACING } from '@/core/constants/deviceScale'
import { RESOURCES } from '@/core/constants/resources'
import { useTranslate } from '@/core/translation/useTranslate'

/** Says that a list has no rows, or none for the text of a search. */
export function EmptyList({ searchWords }: { searchWords?: string }) {
  const { t } = useTranslate()

  return (
    <View style={styles.center}>
      <Image source={RESOURCES.ICON.EMPTY_BOX} resizeMode="contain" style={styles.picture} />
      <Text type="body1" centered color={COLORS.NEUTRAL60}>
        {t(
          searchWords
            ? 'transactionHistory.notMatchTransactions'
            : 'transactionHistory.noTransaction',
        )}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  center: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACING_12,
    padding: SPACING.SPACING_24,
  },
  picture: { width: SCALEWIDTH(20), height: SCALEWIDTH(20) },
})
