import { StyleSheet } from 'react-native'
import { Button } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize } from '@/core/constants'
import { navigate } from '@/core/navigation/navigationRef'
import { BOTTOM_TAB } from '@/core/navigation/routes'
import { useTranslate } from '@/core/translation/useTranslate'

/** Explains how to pin a page, with a button that opens the transaction history to try it. */
export function PinInstructions() {
  const { t } = useTranslate()

  return (
    <>
      <Text type="body3" centered color={COLORS.NEUTRAL60} style={styles.text}>
        {t('dashboard.howToPin')}
      </Text>
      <Button
        secondary
        label={t('tranHistory')}
        onPress={() => navigate(BOTTOM_TAB.TRANSACTION_HISTORY)}
      />
    </>
  )
}

const styles = StyleSheet.create({ text: { maxWidth: normalize(300) } })
