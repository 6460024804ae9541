import { useIsMutating, useMutation } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { loadMissedReplies } from '@/chat/sync/loadMissedReplies'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import { dayjs } from '@/core/utils/dayjs'
import { runAfterInteractions } from '@/core/utils/runAfterInteractions'
import { useAccountProfileAPI } from '@/data/accountProfile/useAccountProfileAPI'
import type { CardProps } from '@/feature/Chat/card/CardProps'

type InvitationAnswer = 'ACCEPT' | 'DECLINE'

/** In days. Older invitations can no longer be answered. */
const MAX_AGE = 5

/**
 * The delay before the answer is sent, in milliseconds. The thread opens first, so that the user
 * sees the server's reply arrive.
 */
const SEND_DELAY = 1500

/** Returns the state of an invitation, and the function that answers it. */
export function useInvitationCard({ message, thread }: CardProps<'invitation'>) {
  const { payload, createdAt, originChatHistoryId: originChatId = '' } = message
  const { invitedType, clearOpeningAction, goToThread } = thread
  const user = useAppSelector(getUserInfo)
  const {
    acceptAccountProfileInvitation,
    declineAccountProfileInvitation,
    getAccountProfilesByUserId,
  } = useAccountProfileAPI()

  // The invitation has a card in the main chat and another one in its thread. With the same key,
  // both are disabled while an answer is being sent.
  const mutationKey = ['answerInvitation', message._id]
  const isSendingAnswer = useIsMutating({ mutationKey }) > 0
  const { mutate: mutateAnswer } = useMutation({
    mutationKey,
    async mutationFn(answer: InvitationAnswer) {
      await new Promise((resolve) => setTimeout(resolve, SEND_DELAY))
      const sendAnswer =
        answer === 'ACCEPT' ? acceptAccountProfileInvitation : declineAccountProfileInvitation
      const isSuccess = await sendAnswer({
        accountProfileId: String(payload?.profileId),
        originChatId,
      })
      if (isSuccess && originChatId) loadMissedReplies(originChatId, { isGlobal: true })
      if (isSuccess && user) await getAccountProfilesByUserId(user._id)
    },
  })

  const isAnswered = payload?.disableAction === true
  const isExpired = dayjs().diff(createdAt, 'day') > MAX_AGE

  const showAnswer = useEffectEvent(() => {
    if (invitedType && !isAnswered) goToThread(invitedType)
    clearOpeningAction()
  })
  // The user answered in the main chat, which then opened this thread. Show the answer here.
  useEffect(() => {
    if (invitedType) return runAfterInteractions(() => showAnswer())
  }, [invitedType])

  return {
    isInvitee: user?.emails?.[0]?.address === (payload?.receiverEmail ?? ''),
    canAnswer: !isAnswered && !isExpired && !isSendingAnswer,

    answer(answer: InvitationAnswer) {
      goToThread(answer)
      mutateAnswer(answer)
    },
  }
}
