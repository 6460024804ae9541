/*
 * Renders a tutorial as a stack of boxes that look like one card: an explanation, an example and,
 * while the message is not old, an offer to open the form. Texts and actions come from
 * `useTutorialCard`, while `thread.isOldMessage` decides here which boxes remain. In a group, a
 * cancel chip is added below the offer and disappears together with it.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { ChatPayloads } from '@/core/types/chatPayloads'
import { CardButton } from '@/feature/Chat/card/CardButton'
import { CardChip } from '@/feature/Chat/card/CardChip'
import type { CardProps, CardThread } from '@/feature/Chat/card/CardProps'
import { cardBoxStyle } from '@/feature/Chat/card/cardBoxStyle'
import { TextAction } from '@/feature/Chat/card/TextAction'
import { MESSAGE } from '@/feature/Chat/list/messageSizes'
import { useTutorialCard } from './useTutorialCard'

/**
 * The payload is checked before `Tutorial` is mounted, so its hooks can rely on data being
 * present. A message without a payload renders nothing.
 */
export const TutorialAddMemo = ({ message: { payload }, thread }: CardProps<'tutorial'>) =>
  payload ? <Tutorial data={payload} thread={thread} /> : null

interface TutorialProps {
  data: ChatPayloads['tutorial']
  thread: CardThread
}

/** Explains how to record a payment by message. While it is the newest message, it also offers the form. */
function Tutorial({ data, thread }: TutorialProps) {
  const { t } = useTranslate()
  // `example` is already translated, whereas `offer` and `button` are still translation keys.
  const { example, offer, button, isGroup, onOpenForm, onCancel } = useTutorialCard(data, thread)
  const { isOldMessage } = thread

  // The bottom corners belong to whichever box comes last. For an old message that is the example;
  // otherwise it is the offer, and the example keeps square corners.
  return (
    <View style={styles.card}>
      <View style={[styles.block, styles.first]}>
        <Text type="body1">{t(data.tutorialTitle)}</Text>
      </View>
      <View style={[styles.block, isOldMessage && styles.last]}>
        <Text type="body3" bold>
          {t('messagesReply.forExample')}
        </Text>
        <Text type="body1">{example}</Text>
      </View>
      {!isOldMessage && (
        <View style={[styles.block, styles.last]}>
          <Text type="body1">{t(offer)}</Text>
          <TextAction label={button} onPress={onOpenForm} />
          <CardButton label={t(button)} onPress={onOpenForm} />
        </View>
      )}
      {!isOldMessage && isGroup && (
        <CardChip
          label="button.cancel"
          textType="caption"
          onPress={onCancel}
          style={styles.cancel}
        />
      )}
    </View>
  )
}

/**
 * Must stand above `styles`, which reads it as soon as the module loads.
 */
const RADIUS = MESSAGE.BORDER_RADIUS_TRANSACTION

/**
 * `block` resets the radius after spreading the shared box style; in the opposite order the shared
 * radius would win and each box would be rounded. `first` and `last` then round just the outer
 * corners.
 */
const styles = StyleSheet.create({
  card: { gap: 1.5 },
  block: { ...cardBoxStyle, borderRadius: 0 },
  first: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  last: { borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS },
  cancel: { marginTop: SPACING.SPACING_8 },
})
