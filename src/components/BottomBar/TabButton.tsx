/*
 * Turns a route name into one tab button: it looks up the icons and the label key, then draws them
 * in the colour for the focus state. `TABS` is the only link between routes and their look, so a
 * route without an entry falls back to `UNKNOWN_TAB`. The press handlers and `testID` go straight
 * to `Touchable`, so navigation stays with the parent.
 */
import { StyleSheet } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import type { IconName } from '@/core/constants/iconNames'
import { BOTTOM_TAB } from '@/core/navigation/routes'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'

interface Tab {
  icon: IconName
  focusedIcon: IconName
  label?: TranslationKey
}

/**
 * `Partial` makes a lookup possibly undefined, which forces the fallback below. The history tab
 * uses one icon for both states, so only its colour and bold label show the focus.
 */
const TABS: Partial<Record<string, Tab>> = {
  [BOTTOM_TAB.HOME]: { icon: 'home-line', focusedIcon: 'home', label: 'bottomTab.home' },
  [BOTTOM_TAB.TRANSACTION_HISTORY]: {
    icon: 'history',
    focusedIcon: 'history',
    label: 'bottomTab.history',
  },
  [BOTTOM_TAB.REPORT]: {
    icon: 'analytics-line',
    focusedIcon: 'analytics',
    label: 'bottomTab.report',
  },
  [BOTTOM_TAB.PINS]: { icon: 'pin-line', focusedIcon: 'pin', label: 'bottomTab.pin' },
}

/**
 * Without a label, the button draws only the icon, and its spoken name can come only from the
 * `accessibilityLabel` prop.
 */
const UNKNOWN_TAB: Tab = { icon: 'add', focusedIcon: 'add' }

interface TabButtonProps {
  routeName: string
  isFocused: boolean
  accessibilityLabel?: string
  testID?: string
  onPress: () => void
  onLongPress: () => void
}

export function TabButton({ routeName, isFocused, accessibilityLabel, ...rest }: TabButtonProps) {
  const { t } = useTranslate()
  const { icon, focusedIcon, label } = TABS[routeName] ?? UNKNOWN_TAB
  const color = isFocused ? COLORS.PRIMARY70 : COLORS.NEUTRAL60

  // `rest` is spread first, so the role, the selected state and the style set here win over it.
  return (
    <Touchable
      {...rest}
      accessibilityRole="tab"
      accessibilityLabel={accessibilityLabel ?? (label && t(label))}
      accessibilityState={{ selected: isFocused }}
      style={styles.tab}
    >
      <Icon name={isFocused ? focusedIcon : icon} size={normalize(24)} color={color} />
      {label && (
        <Text centered numberOfLines={1} bold={isFocused} color={color}>
          {t(label)}
        </Text>
      )}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACING_2,
    borderRadius: SPACING.SPACING_12,
    // Draws the focus outline inside the tab, because the edge of the window would cut it off.
    outlineOffset: -2,
  },
})
