import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { COLUMN } from '@/core/constants/columns'
import { normalize, SCALEWIDTH, SPACING } from '@/core/constants/deviceScale'
import { RotatingIcon } from './RotatingIcon'

interface StatusMessageProps {
  status: 'running' | 'done' | 'failed'
  title: string
  /** A button or a link below the title. */
  children?: ReactNode
}

const ICON_SIZE = SCALEWIDTH(11)

const ICONS = {
  running: <RotatingIcon name="sync" size={ICON_SIZE} color={COLORS.INFO50} />,
  done: <Icon name="success" size={ICON_SIZE} color={COLORS.SUCCESS50} />,
  failed: <Icon name="warning" size={ICON_SIZE} color={COLORS.DANGER50} />,
}

/** Fills the screen while a task is running, and shows whether it has succeeded or failed. */
export function StatusMessage({ status, title, children }: StatusMessageProps) {
  return (
    <View style={styles.screen}>
      <View style={styles.column}>
        {ICONS[status]}
        <Text type="h3" centered accessibilityLiveRegion="polite">
          {title}
        </Text>
        <View style={styles.actions}>{children}</View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: COLORS.NEUTRAL10 },
  column: {
    ...COLUMN.PAGE_AND_MARGINS,
    alignItems: 'center',
    gap: SPACING.SPACING_16,
    paddingHorizontal: SPACING.SPACING_16,
  },
  // Reserves space for a button, so that the title does not move when the button appears.
  actions: { alignSelf: 'stretch', minHeight: normalize(66) },
})
