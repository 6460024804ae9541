/*
 * Shows the invitation in a card that opens its thread when pressed. The invited user sees a
 * greeting, the summary and two answer buttons, while others see the summary alone. The hook
 * decides who is invited and whether an answer is possible, and its answer function opens the
 * thread before it sends anything.
 */
import { StyleSheet, View } from 'react-native'
import { MixText } from '@/components/MixText/MixText'
import { Text } from '@/components/Text/Text'
import { SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { CardButton } from '@/feature/Chat/card/CardButton'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { ThreadCard } from '@/feature/Chat/card/ThreadCard'
import { useInvitationCard } from './useInvitationCard'

/** Shows an invitation to a shared profile. Only the invited user can answer it. */
export function AddAccountProfilePartnerMemo(props: CardProps<'invitation'>) {
  const { t } = useTranslate()
  const { isInvitee, canAnswer, answer } = useInvitationCard(props)
  const { message, thread } = props
  // The buttons stay visible but disabled once the invitation is answered or expired, or while an
  // answer is being sent.
  const type = canAnswer ? 'secondary' : 'disabled'
  const summary = (
    <MixText type="body1" isBold>
      {message.threadSummary}
    </MixText>
  )

  // Inside the thread the card has no press action, since its thread is already open. Elsewhere a
  // press opens it without an answer.
  return (
    <ThreadCard
      isFocus={thread.isFocus}
      onPress={thread.isThread ? undefined : () => thread.goToThread()}
    >
      {isInvitee ? (
        <>
          <Text type="body1">
            {`${t('chat.hi')} `}
            <Text type="body1" bold>
              {message.payload?.receiver}
            </Text>
            {', '}
            {summary}
          </Text>
          <View style={styles.buttons}>
            <CardButton type={type} label={t('button.accept')} onPress={() => answer('ACCEPT')} />
            <CardButton type={type} label={t('button.decline')} onPress={() => answer('DECLINE')} />
          </View>
        </>
      ) : (
        summary
      )}
    </ThreadCard>
  )
}

const styles = StyleSheet.create({ buttons: { marginTop: SPACING.SPACING_4 } })
