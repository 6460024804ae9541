import { StyleSheet, View } from 'react-native'
import { ChatProviderService } from '@/components/overlays/references'
import { DeviceScale } from '@/core/constants'
import { useAppSelector } from '@/core/store/hooks'
import { getChatModalStatus } from '@/core/store/selectors/chat'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'

/** On a tablet the open chat lies beside the screens: the first touch next to it closes it. */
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
