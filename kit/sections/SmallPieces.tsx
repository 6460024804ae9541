import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Badge } from '@/components/Badge/Badge'
import { CountDownButton } from '@/components/CountDownButton/CountDownButton'
import { Greeting } from '@/components/Greeting/Greeting'
import { Iconography } from '@/components/Iconography/Iconography'
import { TypeWriterEffect } from '@/components/TypeWriterEffect/TypeWriterEffect'
import { COLORS } from '@/core/constants/colors'
import { useTranslate } from '@/core/translation/useTranslate'
import { SampleSession } from '../SampleSession'
import { Specimen } from '../Specimen'

export default function SmallPieces() {
  const { t } = useTranslate()
  const [stops, setStops] = useState(0)

  return (
    <SampleSession>
      <Specimen name="greeting">
        <Greeting
          heading={t('authentication.signIn.letSignIn')}
          description={t('authentication.signIn.welcomeBack')}
        />
        <Greeting description={t('authentication.update.instruction')} />
      </Specimen>
      <Specimen row name="badge: 1, 12, 250, 1000; none for 0">
        {[1, 12, 250, 1000, 0].map((number) => (
          <View key={number} style={styles.corner}>
            <Iconography name="filter" backgroundColor={COLORS.NEUTRAL10} />
            <Badge number={number} />
          </View>
        ))}
      </Specimen>
      <Specimen name={`count-down button: stopped ${stops} times`}>
        <CountDownButton
          time={5}
          label={t('authentication.recovery.sendLink')}
          textAfterCountDownStop={t('authentication.recovery.resendIn')}
          onCountDownStop={() => setStops(stops + 1)}
        />
        <CountDownButton
          autoRun
          isShowResendTextNotice
          time={300}
          label={t('authentication.verify.resendButton')}
          textAfterCountDownStop={t('authentication.verify.resendIn')}
        />
      </Specimen>
      <Specimen name="typed text: change the language">
        <TypeWriterEffect type="h5" content={t('chat.chatHeader')} />
      </Specimen>
    </SampleSession>
  )
}

const styles = StyleSheet.create({
  corner: { padding: 8 },
})
