import { StyleSheet, View } from 'react-native'
import { ChatProviderService } from '@/components/overlays/references'
import { DeviceScale } from '@/core/constants'
import { useAppSelector } from '@/core/store/hooks'
import { getChatModalStatus } from '@/core/store/selectors/chat'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'

/**
 * On tablets, the chat opens beside the current screen. This invisible view covers that screen, and closes
 * the chat when the user touches it.
 */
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
