/*
 * Shows the chat button with its unread badge and caption, and opens the chat when pressed. The
 * store decides whether a press counts and whether the voice tutorial follows.
 */
import { StyleSheet, View } from 'react-native'
import { Badge } from '@/components/Badge/Badge'
import { ChatProviderService, VoiceChatTutorialService } from '@/components/overlays/references'
import { Touchable } from '@/components/Touchable/Touchable'
import DeviceScale, { normalize } from '@/core/constants/deviceScale'
import { useAppSelector } from '@/core/store/hooks'
import { getAllUnreadCount } from '@/core/store/selectors/accountProfile'
import { getIsFirstTimeUsingApp } from '@/core/store/selectors/app'
import { getShowMenuStack, getShowProfileStack } from '@/core/store/selectors/dashboard'
import { useTranslate } from '@/core/translation/useTranslate'
import { ChatButtonPicture } from './ChatButtonPicture'
import { DynamicText } from './DynamicText'
import { TAB_BAR_SIZE } from './tabBarSize'

/** In milliseconds. Shows the tutorial only after the chat's opening animation. */
const TUTORIAL_DELAY = 400

export function ChatButton() {
  const { t } = useTranslate()
  const unreadCount = useAppSelector(getAllUnreadCount)
  const isFirstUse = useAppSelector(getIsFirstTimeUsingApp)
  const isMenuOpen = useAppSelector(getShowMenuStack)
  const isProfileOpen = useAppSelector(getShowProfileStack)

  const openChat = () => {
    // A press has no effect while the menu or profile is open, so neither the chat nor the
    // tutorial appears over them.
    if (isMenuOpen || isProfileOpen) return
    ChatProviderService.show()
    // The tutorial explains the choice between two microphones, which only exists on Android phones.
    if (isFirstUse && DeviceScale.isAndroid() && !DeviceScale.isTablet()) {
      setTimeout(VoiceChatTutorialService.show, TUTORIAL_DELAY)
    }
  }

  // The label and the badge use the same count. With 3 unread messages the label includes the
  // number; with 0 it is the plain one and the badge renders nothing. The inner view wraps only
  // the picture, so the badge is placed at the picture's corner whatever the caption's width.
  return (
    <Touchable
      accessibilityLabel={
        unreadCount > 0 ? t('control.chatUnread', { number: unreadCount }) : t('control.chat')
      }
      onPress={openChat}
      style={styles.button}
    >
      <View>
        <ChatButtonPicture />
        <Badge number={unreadCount} style={styles.badge} />
      </View>
      <DynamicText />
    </Touchable>
  )
}

/**
 * The negative offsets move the badge slightly beyond the picture's edges.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: TAB_BAR_SIZE.CHAT_BUTTON_TOP,
    alignSelf: 'center',
    alignItems: 'center',
    gap: normalize(7),
  },
  badge: { top: -normalize(4), right: -normalize(6) },
})
