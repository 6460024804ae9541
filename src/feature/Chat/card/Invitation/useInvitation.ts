import { useIsMutating, useMutation } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { bringAnswer } from '@/chat/sync/bringAnswer'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import { afterInteractions } from '@/core/utils/afterInteractions'
import { dayjs } from '@/core/utils/dayjs'
import { useAccountProfileAPI } from '@/data/accountProfile/useAccountProfileAPI'
import type { CardProps } from '@/feature/Chat/card/CardProps'

type Answer = 'ACCEPT' | 'DECLINE'

/** An invitation can be answered for so many days. */
const LAST_DAY = 5

/** The thread opens with the answer in it before the server replies there. */
const SENDING_TIME = 1500

/** Who is invited, and what becomes of the answer. */
export function useInvitation({ message, thread }: CardProps<'invitation'>) {
  const { payload, createdAt, originChatHistoryId: originChatId = '' } = message
  const { invitedType, endOpeningAction, goToThread } = thread
  const user = useAppSelector(getUserInfo)
  const {
    acceptAccountProfileInvitation,
    declineAccountProfileInvitation,
    getAccountProfilesByUserId,
  } = useAccountProfileAPI()

  // The thread has a card of its own for the invitation, which knows by the key that one of them answers.
  const mutationKey = ['answerInvitation', message._id]
  const isAnswering = useIsMutating({ mutationKey }) > 0
  const { mutate: send } = useMutation({
    mutationKey,
    async mutationFn(answer: Answer) {
      await new Promise((resolve) => setTimeout(resolve, SENDING_TIME))
      const tell =
        answer === 'ACCEPT' ? acceptAccountProfileInvitation : declineAccountProfileInvitation
      const isDone = await tell({ accountProfileId: String(payload?.profileId), originChatId })
      if (isDone && originChatId) bringAnswer(originChatId, { isGlobal: true })
      if (isDone && user) await getAccountProfilesByUserId(user._id)
    },
  })

  const isOver = payload?.disableAction === true
  const isExpired = dayjs().diff(createdAt, 'day') > LAST_DAY

  const showAnswer = useEffectEvent(() => {
    if (invitedType && !isOver) goToThread(invitedType)
    endOpeningAction()
  })
  // Given in the list, the answer is seen in the thread that it has opened.
  useEffect(() => {
    if (invitedType) return afterInteractions(() => showAnswer())
  }, [invitedType])

  return {
    isInvitee: user?.emails?.[0]?.address === (payload?.receiverEmail ?? ''),
    canAnswer: !isOver && !isExpired && !isAnswering,

    answer(answer: Answer) {
      goToThread(answer)
      send(answer)
    },
  }
}
