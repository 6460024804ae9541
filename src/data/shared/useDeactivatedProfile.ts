/*
 * Tells a user about a removed or left profile in two ways: a warning dialog that opens at once,
 * or a chat message that is handed back for the caller to insert. Both use the same translated
 * description.
 */
import { ModalProviderService } from '@/components/overlays/references'
import { TAVI_RO_BOT } from '@/core/constants/assistant'
import { MESSAGE_TYPE } from '@/core/constants/messageTypes'
import { randomUUID } from '@/core/platform/randomId'
import TranslateService from '@/core/translation/TranslateService'
import type { ChatMessage } from '@/core/types/chat'

const openLeavedRemovedModal = () =>
  ModalProviderService.show({
    iconName: 'warning',
    title: TranslateService.translate('accountProfile.deactivatedProfileTitle'),
    content: TranslateService.translate('profileOverview.descriptionRemovedLeavedProfile'),
    customButtonsLayout: {
      direction: 'column',
      buttons: [
        {
          labelButton: TranslateService.translate('button.gotIt'),
          typeButton: 'primary',
          onPressButton: ModalProviderService.close,
        },
      ],
    },
  })

/**
 * Each call creates a new ID and time and translates the label at that moment, so an existing
 * message keeps its wording after a language change.
 */
const getDeactivatedMessage = (): ChatMessage[] => [
  {
    _id: randomUUID(),
    createdAt: new Date().toISOString(),
    text: '',
    type: MESSAGE_TYPE.USER_PROFILE_DEACTIVATED,
    user: TAVI_RO_BOT,
    processedTransactions: [],
    payload: {
      chatLabel: TranslateService.translate('profileOverview.descriptionRemovedLeavedProfile'),
      isChatDeactivatedProfile: false,
      isNotShowButton: true,
    },
  },
]

/**
 * Created once for the module, so the hook returns the same functions on each render.
 */
const notices = { openLeavedRemovedModal, getDeactivatedMessage }

/** Returns functions that show former members of a profile why they cannot change it, in a dialog or in the chat. */
export const useDeactivatedProfile = () => notices
