/*
 * Shows small components in fixed states, such as badges with several numbers, an empty list and a
 * failed request. Nearly everything is set by constant props and translated texts; the one state
 * held here counts how often the first count-down button has stopped. All specimens sit inside
 * SampleStoreProvider.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { EmptyContent } from '@/components/EmptyContent/EmptyContent'
import { HighlightedText } from '@/components/HighlightedText/HighlightedText'
import { Iconography } from '@/components/Iconography/Iconography'
import { LoadFailure } from '@/components/LoadFailure/LoadFailure'
import { TypeWriterEffect } from '@/components/TypeWriterEffect/TypeWriterEffect'
import { COLORS } from '@/core/constants/colors'
import { normalize } from '@/core/constants/deviceScale'
import { RESOURCES } from '@/core/constants/resources'
import { useTranslate } from '@/core/translation/useTranslate'
import { Badge, CountDownButton, Greeting } from '@/shell/sharedComponents'
import { SampleStoreProvider } from '../SampleStoreProvider'
import { Specimen } from '../Specimen'

export default function SmallPieces() {
  const { t } = useTranslate()
  // Each stop sets the count seen by the render that created the callback plus one: from 0 to 1,
  // then 1 to 2. Two calls of the same callback would count as one.
  const [stops, setStops] = useState(0)

  // The nested loops draw eight badges, four numbers in each of two sizes. The keys use the plain
  // size and number, which are unique within their lists, while the badge gets the size after
  // normalize. For 0 the icon is still drawn, so a hidden badge leaves a bare icon. Of the two
  // count-down buttons only the first reports its stops, and the retry handler does nothing.
  return (
    <SampleStoreProvider>
      <Specimen name="greeting">
        <Greeting
          heading={t('authentication.signIn.letSignIn')}
          description={t('authentication.signIn.welcomeBack')}
        />
        <Greeting description={t('authentication.update.instruction')} />
      </Specimen>
      {[24, 18].map((size) => (
        <Specimen row key={size} name={`badge of size ${size}: 1, 12, 250, hidden for 0`}>
          {[1, 12, 250, 0].map((number) => (
            <View key={number} style={styles.corner}>
              <Iconography name="filter" backgroundColor={COLORS.NEUTRAL10} />
              <Badge number={number} size={normalize(size)} />
            </View>
          ))}
        </Specimen>
      ))}
      <Specimen name="search matches, ignoring accents and case">
        <HighlightedText type="body1" text="Cà phê với Hà (+1)" searchWords="pha" />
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
      <Specimen name="empty list, failed request">
        <EmptyContent
          picture={RESOURCES.ICON.EMPTY_BOX}
          width={normalize(80)}
          text={t('transactionHistory.noTransaction')}
        />
        <LoadFailure onRetry={() => {}} />
      </Specimen>
      <Specimen name="typewriter effect: change the language to restart it">
        <TypeWriterEffect type="h5" content={t('chat.chatHeader')} />
      </Specimen>
    </SampleStoreProvider>
  )
}

/**
 * This padding is a plain 8, while the badge and picture sizes go through normalize.
 */
const styles = StyleSheet.create({
  corner: { padding: 8 },
})
