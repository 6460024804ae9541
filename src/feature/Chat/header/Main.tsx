/*
 * Draws the bar at the top of the main chat and turns the switcher's state into a title, a type
 * label and two pictures. useChatSwitcher holds the selected index; a press in SegmentedAvatar
 * goes to its choose function, and the new index comes back here as the highlighted picture and a
 * changed title. Tablets show the title between the close button and the pictures, while phones
 * show it in a strip below the bar.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Background } from '@/components/Background/Background'
import { Iconography } from '@/components/Iconography/Iconography'
import { Text } from '@/components/Text/Text'
import { COLORS, DeviceScale, RESOURCES, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { AccountProfile } from '@/core/types/accountProfile'
import type { ChatMessage } from '@/core/types/chat'
import { getTextAccountProfileType } from '@/core/utils/labels'
import { MESSAGE } from '@/feature/Chat/list/messageSizes'
import { HEADER_BUTTON_SIZE } from './headerButtonSize'
import { SegmentedAvatar } from './SegmentedAvatar'
import { useChatSwitcher } from './useChatSwitcher'

interface MainProps {
  onClose?: () => void
  /** Called with true when the user switches to the global chat, and with false for the profile's chat. */
  handleSwitchGlobalChat: (isGlobal: boolean) => void
  /** Replaces the messages of the profile's chat. */
  setMessages: (messages: ChatMessage[]) => void
  /**
   * While this returns true, pressing the already selected profile picture on a phone does not
   * open the list of profiles. Switching between the two chats still works.
   */
  isOpeningThread: () => boolean
  unreadCount: { global: number; profile: number }
  selectedAccountProfile?: AccountProfile
}

/**
 * Lowers everything after the first character, so "PREMIUM USER" becomes "Premium user". An empty
 * string stays empty.
 */
const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase()

/** The header of the main chat. It switches between the profile's chat and the global chat. */
export function Main({
  onClose,
  handleSwitchGlobalChat,
  setMessages,
  isOpeningThread,
  unreadCount,
  selectedAccountProfile,
}: MainProps) {
  const { t } = useTranslate()
  const { top } = useSafeAreaInsets()
  const { index, isGlobal, choose } = useChatSwitcher({
    handleSwitchGlobalChat,
    setMessages,
    isOpeningThread,
  })
  // The title is empty as long as no profile is selected.
  const name = isGlobal ? t('menu.notification') : (selectedAccountProfile?.name ?? '')
  // False in the global chat, so the `type &&` checks below draw no label there.
  const type =
    !isGlobal && capitalize(t(getTextAccountProfileType(selectedAccountProfile?.profileType)))

  // Built once and placed in one of the two layouts below, since a device gets either the tablet
  // or the phone version.
  const title = (
    <Text
      type={IS_TABLET ? 'h3' : 'h5'}
      numberOfLines={1}
      accessibilityRole="header"
      style={styles.name}
    >
      {name}
    </Text>
  )

  return (
    <Background
      source={
        IS_TABLET
          ? RESOURCES.BACKGROUND.OVERVIEW_BACKGROUND_GROUP
          : RESOURCES.BACKGROUND.AUTHENTICATION_HEADER_BACKGROUND
      }
      style={[styles.header, { paddingTop: top }]}
    >
      <View style={styles.bar}>
        <Iconography {...HEADER_BUTTON_SIZE} name="close" onPress={onClose} />
        {IS_TABLET && (
          <View style={styles.tabletTitle}>
            {title}
            {type && <Text type="caption">{type}</Text>}
          </View>
        )}
        <SegmentedAvatar
          currentIndex={index}
          onChange={choose}
          selectedAccountProfile={selectedAccountProfile}
          unreadCountBadge={unreadCount}
        />
      </View>
      {!IS_TABLET && (
        <View style={styles.title}>
          {title}
          {type && <Text type="caption">{`  •  ${type}`}</Text>}
        </View>
      )}
    </Background>
  )
}

/**
 * Main reads this only when it renders, but styles.name reads it while the module loads, so it has
 * to stay above styles.
 */
const IS_TABLET = DeviceScale.isTablet()

const styles = StyleSheet.create({
  // Visible until the browser has loaded the background picture.
  header: { backgroundColor: COLORS.HEADER },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACING.SPACING_12,
    height: MESSAGE.APP_BAR_HEIGHT,
    paddingHorizontal: SPACING.SPACING_16,
  },
  tabletTitle: { flex: 1 },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: SPACING.SPACING_8,
    borderTopLeftRadius: MESSAGE.HEADER_BORDER_RADIUS,
    borderTopRightRadius: MESSAGE.HEADER_BORDER_RADIUS,
    backgroundColor: COLORS.NEUTRAL0,
  },
  name: { maxWidth: IS_TABLET ? '100%' : '50%' },
})
