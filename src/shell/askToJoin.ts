import { DIALOG_DEFAULTS } from '@/components/ModalProvider/dialogOptions'
import { ModalProviderService } from '@/components/overlays/references'
import { meteorCore } from '@/core/server/meteorCore'
import TranslateService from '@/core/translation/TranslateService'
import type { ChatRecord } from '@/data/chat/chatRecord'
import { showNotice } from './showNotice'

/** After a start the chat, which tells of invitations, is here a moment later than their link. */
const CHAT_TIME = 3_000

const readNotices = () => meteorCore.client.list('user_global_chat') as readonly ChatRecord[]

const noticesArrived = () =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer)
      stop()
      resolve()
    }
    const look = () => {
      if (readNotices().length > 0) end()
    }
    const timer = setTimeout(end, CHAT_TIME)
    const stop = meteorCore.client.listen(look)
    look()
  })

/** The invitation of this address; nothing when there are several, since a link does not say which it is. */
function findInvitation(email: string) {
  const [invitation, ...others] = readNotices()
    .flatMap(({ payload }) => payload ?? [])
    .filter(
      (content) =>
        content?.payloadType === 'ADD_ACCOUNT_PROFILE_PARTNER' &&
        !content.disableAction &&
        content.actionTo?.emailAddress?.toLowerCase() === email.toLowerCase(),
    )
  return others.length === 0 ? invitation : undefined
}

/** What the invited person is asked. */
function wordsForInvited(email: string) {
  const { translate } = TranslateService
  const labelButtonNo = translate('button.noLater')
  const invitation = findInvitation(email)
  const profileName = invitation?.accountProfile?.name
  const sender = invitation?.actionFrom?.name
  if (!profileName || !sender) {
    const content = translate('profileSharing.joinContent')
    return { title: translate('profileSharing.join'), content, labelButtonNo }
  }
  return {
    title: translate('profileSharing.joinNamed', { profileName }),
    content: translate('profileSharing.joinNamedContent', { sender }),
    labelButtonNo,
  }
}

/** What somebody reads who is signed in under another address. */
const wordsForOthers = (email: string) => ({
  title: TranslateService.translate('profileSharing.joinForOther', { address: email }),
  content: TranslateService.translate('profileSharing.joinForOtherContent'),
  labelButtonNo: TranslateService.translate('button.no'),
})

interface Question {
  /** Who was invited. */
  email: string
  isInvited: boolean
  join: () => Promise<boolean>
}

/**
 * Asks whoever has followed an invitation's link: anybody can send one, and sees from then on what is
 * recorded in the profile. A link serves once; who follows it again is told so.
 */
export async function askToJoin({ email, isInvited, join }: Question) {
  await noticesArrived()
  const { translate } = TranslateService
  ModalProviderService.show({
    // One that was open may have left its input.
    ...DIALOG_DEFAULTS,
    iconName: 'warning',
    ...(isInvited ? wordsForInvited(email) : wordsForOthers(email)),
    labelButtonYes: translate('button.join'),
    onPressYes: async () => {
      if (!(await join())) showNotice('profileSharing.notJoined', 'profileSharing.notJoinedContent')
    },
  })
}
