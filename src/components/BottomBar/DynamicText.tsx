/*
 * Rotates the caption through the assistant's name and six example requests. A single index drives
 * it: each change renders a new text and starts the timer for the next one. The rotation runs only
 * while the screen is focused and the chat is closed.
 */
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

/** Examples of requests that users can send to the assistant. */
const EXAMPLES: TranslationKey[] = [
  'bottomTab.addExpense',
  'bottomTab.addIncome',
  'bottomTab.history',
  'bottomTab.report',
  'bottomTab.splitBill',
  'bottomTab.sendMoney',
]

const ROTATION_INTERVAL = 3000

/** The caption below the chat button. Alternates between the assistant's name and example requests. */
export function DynamicText() {
  const { t } = useTranslate()
  const [index, setIndex] = useState(0)
  // Index 0 finds no example and stands for the name, while 1 to 6 select the examples.
  const example = EXAMPLES[index - 1]
  const isChatClosed = useAppSelector(getChatModalStatus) === CHAT_MODAL_STATUS.CLOSE
  // `useIsFocused` has to come first, since a hook must not be skipped by the `&&`.
  const isVisible = useIsFocused() && isChatClosed

  useEffect(() => {
    // Stops while the tab bar is covered, because the typewriter effect vibrates on Android.
    if (!isVisible || isMotionReduced) return
    // After the last example, (6 + 1) % 7 returns to 0, the name.
    const timer = setTimeout(() => setIndex((index + 1) % (EXAMPLES.length + 1)), ROTATION_INTERVAL)
    // Cancels the pending step when the caption is hidden or unmounted. The index is kept, so the
    // rotation resumes at the same text with a full interval.
    return () => clearTimeout(timer)
  }, [index, isVisible])

  return (
    <View style={[styles.pill, example && styles.offer]}>
      <TypeWriterEffect
        content={example ? t(example) : PRODUCT_NAME}
        numberOfLines={1}
        bold={!example}
        light={Boolean(example)}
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
