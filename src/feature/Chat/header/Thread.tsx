/*
 * Lays out a back button with an unread badge, the thread's title and an invisible counterweight
 * in one row. The title takes the width that is left and may fill two lines, so the bar has a
 * minimum height instead of a fixed one. Going back runs through chatNavigationRef, not through a
 * prop.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Iconography } from '@/components/Iconography/Iconography'
import { TypeWriterEffect } from '@/components/TypeWriterEffect/TypeWriterEffect'
import { COLORS, SPACING } from '@/core/constants'
import { chatNavigationRef } from '@/core/navigation/navigationRef'
import { MESSAGE } from '@/feature/Chat/list/messageSizes'
import { Badge } from './Badge'
import { HEADER_BUTTON_SIZE } from './headerButtonSize'

interface ThreadProps {
  /** The number of unread messages in the chat that contains the thread. */
  unreadCount: number
  /**
   * While it is empty, the title has no header role, so screen readers do not meet a heading
   * without words.
   */
  label?: string
}

/** The header of a thread, with its title and a back button. */
export function Thread({ unreadCount, label = '' }: ThreadProps) {
  const { top } = useSafeAreaInsets()

  // Does nothing when the chat's navigator has no earlier screen to return to.
  const goBack = () => {
    if (chatNavigationRef.canGoBack()) chatNavigationRef.goBack()
  }

  // The last icon is transparent and has no onPress. It is as wide as the back button, which keeps
  // the title in the middle of the bar.
  return (
    <View style={[styles.bar, { paddingTop: top + SPACING.SPACING_8 }]}>
      <View>
        <Iconography
          {...HEADER_BUTTON_SIZE}
          name="arrow_left"
          backgroundColor={COLORS.NEUTRAL10}
          onPress={goBack}
        />
        <Badge unRead={unreadCount} style={styles.badge} />
      </View>
      <TypeWriterEffect
        type="h5"
        centered
        numberOfLines={2}
        accessibilityRole={label ? 'header' : undefined}
        content={label}
        vibration={false}
        style={styles.label}
      />
      <Iconography {...HEADER_BUTTON_SIZE} name="arrow_left" iconColor={COLORS.TRANSPARENT} />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_12,
    minHeight: MESSAGE.APP_BAR_HEIGHT,
    paddingHorizontal: SPACING.SPACING_16,
    paddingBottom: SPACING.SPACING_8,
    backgroundColor: COLORS.NEUTRAL0,
  },
  badge: { top: 2 * MESSAGE.CHAT_SPACING, right: -MESSAGE.CHAT_SPACING },
  label: { flex: 1, minWidth: 0 },
})
