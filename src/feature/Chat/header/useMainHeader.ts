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

/** The other chat has slid into view. */
const SWITCHING_TIME = 500

interface MainHeader {
  handleSwitchGlobalChat: (isGlobal: boolean) => void
  setMessages: (messages: ChatMessage[]) => void
  /** What was said last is about to open its thread, in this profile. */
  isOpeningThread: () => boolean
}

/** Which of the two chats is seen, and the way to another profile. */
export function useMainHeader({
  handleSwitchGlobalChat,
  setMessages,
  isOpeningThread,
}: MainHeader) {
  const dispatch = useAppDispatch()
  const accountProfiles = useAppSelector(getAccountProfiles)
  const chatModalStatus = useAppSelector(getChatModalStatus)
  const [index, setIndex] = useState(PROFILE)

  useOnChange(index, () => {
    const isGlobal = index === GLOBAL
    handleSwitchGlobalChat(isGlobal)
    // Nobody writes into the global chat itself.
    setTimeout(() => dispatch(disableChatInput(isGlobal)), SWITCHING_TIME)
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

    /** The picture of the profile that is seen already leads to the other ones. */
    choose(chosen: number) {
      if (chosen !== index) {
        animateNextLayout()
        setIndex(chosen)
      } else if (chosen === PROFILE && !DeviceScale.isTablet() && !isOpeningThread()) {
        openProfileChooser()
      }
    },
  }
}
