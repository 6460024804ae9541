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
  /** Actions for the user, such as a button. */
  children?: ReactNode
}

const ICON_SIZE = SCALEWIDTH(11)

const ICONS = {
  running: <RotatingIcon name="sync" size={ICON_SIZE} color={COLORS.INFO50} />,
  done: <Icon name="success" size={ICON_SIZE} color={COLORS.SUCCESS50} />,
  failed: <Icon name="warning" size={ICON_SIZE} color={COLORS.DANGER50} />,
}

/** Fills a screen that runs a single task, and shows the status of this task. */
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
  // Reserves space for a button, so that the content does not move when one appears.
  actions: { alignSelf: 'stretch', minHeight: normalize(66) },
})
