import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TypeWriterEffect } from '@/components/TypeWriterEffect/TypeWriterEffect'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { isMotionReduced } from '@/core/platform/reducedMotion'
import { useAppSelector } from '@/core/store/hooks'
import { getChatModalStatus } from '@/core/store/selectors/chat'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'

const PRODUCT_NAME = 'Tavi Ro'

/** What the assistant can be asked for, after its name. */
const OFFERS: TranslationKey[] = [
  'bottomTab.addExpense',
  'bottomTab.addIncome',
  'bottomTab.history',
  'bottomTab.report',
  'bottomTab.splitBill',
  'bottomTab.sendMoney',
]

const PAUSE = 3000

/** The caption under the chat button, which tells in turn what the chat is good for. */
export function DynamicText() {
  const { t } = useTranslate()
  const [index, setIndex] = useState(0)
  const offer = OFFERS[index - 1]
  const isChatClosed = useAppSelector(getChatModalStatus) === CHAT_MODAL_STATUS.CLOSE
  const isSeen = useIsFocused() && isChatClosed

  useEffect(() => {
    // Android ticks with each typed character: not while something else covers the bar.
    if (!isSeen || isMotionReduced) return
    const timer = setTimeout(() => setIndex((index + 1) % (OFFERS.length + 1)), PAUSE)
    return () => clearTimeout(timer)
  }, [index, isSeen])

  return (
    <View style={[styles.pill, offer && styles.offer]}>
      <TypeWriterEffect
        content={offer ? t(offer) : PRODUCT_NAME}
        numberOfLines={1}
        bold={!offer}
        light={Boolean(offer)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: SPACING.SPACING_8,
    paddingVertical: SPACING.SPACING_2,
    borderRadius: SPACING.SPACING_8,
    backgroundColor: COLORS.NEUTRAL0,
  },
  offer: { backgroundColor: COLORS.PRIMARY80 },
})
