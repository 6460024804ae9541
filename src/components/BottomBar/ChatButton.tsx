import { StyleSheet, View } from 'react-native'
import { Badge } from '@/components/Badge/Badge'
import { IconImage } from '@/components/IconImage/IconImage'
import { ChatProviderService, VoiceChatTutorialService } from '@/components/overlays/references'
import { Touchable } from '@/components/Touchable/Touchable'
import DeviceScale, { normalize } from '@/core/constants/deviceScale'
import { RESOURCES } from '@/core/constants/resources'
import { useAppSelector } from '@/core/store/hooks'
import { getAllUnreadCount } from '@/core/store/selectors/accountProfile'
import { getIsFirstTimeUsingApp } from '@/core/store/selectors/app'
import { getShowMenuStack, getShowProfileStack } from '@/core/store/selectors/dashboard'
import { useTranslate } from '@/core/translation/useTranslate'
import { SIZE } from './barSize'
import { DynamicText } from './DynamicText'

/** The chat sheet has come up by then. */
const TUTORIAL_DELAY = 400

/** The logo's picture is larger than its disc: it holds the disc's shadow too. */
const DISC_SHARE = 300 / 216

export function ChatButton() {
  const { t } = useTranslate()
  const unreadCount = useAppSelector(getAllUnreadCount)
  const isFirstUse = useAppSelector(getIsFirstTimeUsingApp)
  const isMenuOpen = useAppSelector(getShowMenuStack)
  const isProfileOpen = useAppSelector(getShowProfileStack)

  const openChat = () => {
    if (isMenuOpen || isProfileOpen) return
    ChatProviderService.show()
    // Only Android phones have a second microphone that is worth telling about.
    if (isFirstUse && DeviceScale.isAndroid() && !DeviceScale.isTablet()) {
      setTimeout(VoiceChatTutorialService.show, TUTORIAL_DELAY)
    }
  }

  return (
    <Touchable
      accessibilityLabel={
        unreadCount > 0 ? t('control.chatUnread', { number: unreadCount }) : t('control.chat')
      }
      onPress={openChat}
      style={styles.button}
    >
      <View style={styles.disc}>
        <IconImage source={RESOURCES.ICON.TAVI_RO} size={SIZE.CHAT_BUTTON * DISC_SHARE} />
        <Badge number={unreadCount} style={styles.badge} />
      </View>
      <DynamicText />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: SIZE.CHAT_BUTTON_TOP,
    alignSelf: 'center',
    alignItems: 'center',
    gap: normalize(7),
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE.CHAT_BUTTON,
    height: SIZE.CHAT_BUTTON,
  },
  badge: { top: -normalize(4), right: -normalize(6) },
})
