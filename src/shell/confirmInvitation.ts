import { DIALOG_DEFAULTS } from '@/components/ModalProvider/dialogOptions'
import { ModalProviderService } from '@/components/overlays/references'
import { meteorCore } from '@/core/server/meteorCore'
import TranslateService from '@/core/translation/TranslateService'
import type { ChatRecord } from '@/data/chat/chatRecord'
import { showNotice } from './showNotice'

/** In milliseconds. The chat contains the invitation, but may load only after the user has opened the link. */
const MAX_CHAT_WAIT = 3_000

const getMessages = () => meteorCore.client.list('user_global_chat') as readonly ChatRecord[]

const waitForMessages = () =>
  new Promise<void>((resolve) => {
    const finish = () => {
      clearTimeout(timer)
      unsubscribe()
      resolve()
    }
    const checkMessages = () => {
      if (getMessages().length > 0) finish()
    }
    const timer = setTimeout(finish, MAX_CHAT_WAIT)
    const unsubscribe = meteorCore.client.listen(checkMessages)
    checkMessages()
  })

/**
 * Returns the invitation for this e-mail address. Returns undefined if there are several, because the link
 * does not specify one.
 */
function findInvitation(email: string) {
  const [invitation, ...others] = getMessages()
    .flatMap(({ payload }) => payload ?? [])
    .filter(
      (content) =>
        content?.payloadType === 'ADD_ACCOUNT_PROFILE_PARTNER' &&
        !content.disableAction &&
        content.actionTo?.emailAddress?.toLowerCase() === email.toLowerCase(),
    )
  return others.length === 0 ? invitation : undefined
}

function getInvitedTexts(email: string) {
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

/** The texts of the dialog if the invitation was sent to somebody else. */
const getOtherUserTexts = (email: string) => ({
  title: TranslateService.translate('profileSharing.joinForOther', { address: email }),
  content: TranslateService.translate('profileSharing.joinForOtherContent'),
  labelButtonNo: TranslateService.translate('button.no'),
})

interface JoinQuestion {
  /** The invited e-mail address. */
  email: string
  /** Whether the user has this address. */
  isInvited: boolean
  join: () => Promise<boolean>
}

/**
 * Asks the user to confirm before joining a profile through a link. This protects users from links by
 * strangers, who would see all records that the user adds to the profile. Shows a notice if joining fails,
 * for example because the link was already used.
 */
export async function confirmInvitation({ email, isInvited, join }: JoinQuestion) {
  await waitForMessages()
  const { translate } = TranslateService
  ModalProviderService.show({
    // Removes options that the previous dialog may have set, such as its text field.
    ...DIALOG_DEFAULTS,
    iconName: 'warning',
    ...(isInvited ? getInvitedTexts(email) : getOtherUserTexts(email)),
    labelButtonYes: translate('button.join'),
    onPressYes: async () => {
      if (!(await join())) showNotice('profileSharing.notJoined', 'profileSharing.notJoinedContent')
    },
  })
}
