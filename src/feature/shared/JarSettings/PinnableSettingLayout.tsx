/*
 * Frames a settings screen with a toolbar, a centered instruction and a page area that holds the
 * children. Whether the screen counts as pinned comes from the route's parameters, not from local
 * state or a prop. The same parameters go to usePinActions, whose handlers the toolbar calls to
 * pin or unpin. The screen that uses the layout supplies the reset action and may replace the
 * default back navigation.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { Text } from '@/components/Text/Text'
import { COLORS, CONTAINER_SIZE, DeviceScale, SPACING } from '@/core/constants'
import { goBack } from '@/core/navigation/navigationRef'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { ToolBar } from '@/feature/shared/ToolBar/ToolBar'
import { usePinActions } from '@/feature/shared/ToolBar/usePinActions'

interface PinnableSettingLayoutProps {
  title: string
  /** A text below the toolbar that explains the setting. */
  instruction: string
  onPressLeft?: () => void
  /**
   * Called when the user presses the reset button. Without this function, there is no reset button.
   */
  onPressReset?: () => void
  children: ReactNode
}

/** The layout of a settings screen for jars. The user can pin the screen for quick access. */
export function PinnableSettingLayout({
  title,
  instruction,
  onPressLeft = goBack,
  onPressReset,
  children,
}: PinnableSettingLayoutProps) {
  // A route without pinPageId falls back to the value that isPinned tests for below, so a screen
  // opened without that parameter offers pinning instead of unpinning.
  const { pinPageId = '', pinPageData } = useRouteParams<
    'LOW_BUDGET_WARNING' | 'INCOME_AUTO_SPLIT'
  >()
  const { navigateToPinPage, onPressUnPin } = usePinActions({ pinPageId, pinPageData })
  const isPinned = pinPageId !== ''

  // The reset button depends on whether onPressReset is passed, so a screen can hide it by passing
  // undefined. The arrow function around navigateToPinPage keeps the toolbar's arguments from
  // reaching it.
  return (
    <SafeAreaViewProvider insetsBottom>
      <ToolBar
        label={title}
        leftIcon="arrow_left"
        onPressClose={onPressLeft}
        hasReset={onPressReset !== undefined}
        onPressReset={onPressReset}
        pinStatus={{ available: !isPinned, hasPinned: isPinned, hasPin: true }}
        onPressPin={() => navigateToPinPage()}
        onUnPin={onPressUnPin}
        style={DeviceScale.isTablet() && styles.indented}
      />
      <Text type="body3" centered color={COLORS.NEUTRAL60} style={styles.instruction}>
        {instruction}
      </Text>
      <View style={styles.page}>{children}</View>
    </SafeAreaViewProvider>
  )
}

/**
 * The page takes the height left below the toolbar and the instruction, so its background also
 * fills the space under short content.
 */
const styles = StyleSheet.create({
  indented: { paddingHorizontal: CONTAINER_SIZE.DASH_BOARD_PADDING },
  instruction: {
    paddingVertical: SPACING.SPACING_12,
    paddingHorizontal: SPACING.SPACING_16,
    backgroundColor: COLORS.PRIMARY10,
  },
  page: { flex: 1, backgroundColor: COLORS.NEUTRAL10 },
})
