import { useState } from 'react'
import { ModalAccountProfileProviderService } from '@/components/overlays/references'
import { DeviceScale } from '@/core/constants'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getAccountProfiles } from '@/core/store/selectors/accountProfile'
import { getChatModalStatus } from '@/core/store/selectors/chat'
import { setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { CHAT_MODAL_STATUS, disableChatInput } from '@/core/store/slices/chat'
import type { ChatMessage } from '@/core/types/chat'
import { useOnChange } from '@/core/utils/useOnChange'

const GLOBAL = 0
const PROFILE = 1

/** How long the animation between the two chats takes, in milliseconds. */
const SWITCH_DURATION = 500

interface MainHeaderOptions {
  handleSwitchGlobalChat: (isGlobal: boolean) => void
  setMessages: (messages: ChatMessage[]) => void
  /** Whether a sent message is about to open its thread. The profile cannot be changed until then. */
  isOpeningThread: () => boolean
}

/** Manages which of the two chats is visible, and opens the list of profiles. */
export function useChatSwitcher({
  handleSwitchGlobalChat,
  setMessages,
  isOpeningThread,
}: MainHeaderOptions) {
  const dispatch = useAppDispatch()
  const accountProfiles = useAppSelector(getAccountProfiles)
  const chatModalStatus = useAppSelector(getChatModalStatus)
  const [index, setIndex] = useState(PROFILE)

  useOnChange(index, () => {
    const isGlobal = index === GLOBAL
    handleSwitchGlobalChat(isGlobal)
    // Users cannot write in the global chat itself.
    setTimeout(() => dispatch(disableChatInput(isGlobal)), SWITCH_DURATION)
  })
  useOnChange(chatModalStatus, () => {
    if (chatModalStatus === CHAT_MODAL_STATUS.CLOSE) setIndex(PROFILE)
  })

  const openProfileChooser = () =>
    ModalAccountProfileProviderService.show({
      title: 'Tavi Ro',
      accountProfiles,
      onSwitchProfile(accountProfileId) {
        setMessages([])
        dispatch(setSelectedAccountProfileId(accountProfileId))
      },
    })

  return {
    index,
    isGlobal: index === GLOBAL,

    /**
     * Switches to the selected chat. On a phone, pressing the profile's picture again opens the
     * list of profiles.
     */
    choose(selectedIndex: number) {
      if (selectedIndex !== index) {
        animateNextLayout()
        setIndex(selectedIndex)
      } else if (selectedIndex === PROFILE && !DeviceScale.isTablet() && !isOpeningThread()) {
        openProfileChooser()
      }
    },
  }
}
