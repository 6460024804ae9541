import { StyleSheet, View } from 'react-native'
import { ChatProviderService } from '@/components/overlays/references'
import { DeviceScale } from '@/core/constants'
import { useAppSelector } from '@/core/store/hooks'
import { getChatModalStatus } from '@/core/store/selectors/chat'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'

/** Closes the chat on the first touch outside it. Only tablets show the chat beside the screens. */
export function CoverUnderChatScreen() {
  const status = useAppSelector(getChatModalStatus)
  if (!DeviceScale.isTablet() || status === CHAT_MODAL_STATUS.CLOSE) return null

  return (
    <View
      style={StyleSheet.absoluteFill}
      onStartShouldSetResponder={() => {
        ChatProviderService.close()
        return true
      }}
    />
  )
}
