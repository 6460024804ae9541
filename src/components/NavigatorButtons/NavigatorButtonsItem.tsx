/*
 * Draws one menu row and handles its press. The row finds its place in its section and combines
 * that with its danger or disabled state to choose corners, margins and colours. A press runs the
 * row's own callback or, failing that, dispatches a navigation action.
 */
import { CommonActions, useNavigation, useRoute } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import DeviceScale, { SCALEWIDTH, SPACING } from '@/core/constants/deviceScale'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import type { MenuRow, MenuSection } from './menuRow'

interface NavigatorButtonsItemProps {
  item: MenuRow
  /** The group of rows. The corners of its first and last row are rounded. */
  section: MenuSection
}

export function NavigatorButtonsItem({ item, section }: NavigatorButtonsItemProps) {
  const navigation = useNavigation()
  // The route of the screen that contains the row. On tablets, rows on the menu tab get side
  // margins.
  const route = useRoute()
  const { isDisable = false, rightLabel, rightLabelIcon, rightIcon } = item
  // Disabling a row also removes its danger look, so the danger and disabled margins never apply
  // together.
  const isDanger = Boolean(item.isDanger) && !isDisable
  // Compares by reference, so `item` must be the same object that `section.data` holds; a copy
  // would get no rounded corners. In a group of one row, both flags are true and the styles of
  // both apply.
  const isFirst = item === section.data[0]
  const isLast = item === section.data.at(-1)

  const handlePress = () => {
    // The callback takes precedence over the route. A row that has neither ignores the press.
    if (item.onPress) item.onPress()
    else if (item.routes) navigation.dispatch(CommonActions.navigate(item.routes, item.params))
  }

  // The spoken label omits a missing value: "Language" with the value "English" becomes "Language,
  // English", and without a value just "Language".
  return (
    <Touchable
      accessibilityLabel={[item.leftLabel, rightLabel].filter(Boolean).join(', ')}
      activeOpacity={1}
      disabled={isDisable}
      onPress={handlePress}
      style={[
        styles.row,
        isFirst && styles.first,
        isLast && styles.last,
        isFirst && isDanger && styles.firstDanger,
        isLast && isDanger && styles.lastDanger,
        isLast && isDisable && styles.lastDisabled,
        isTablet && route.name === MAIN_BOTTOM_TAB_ROUTE.MENU && styles.inPanel,
      ]}
    >
      <View style={[styles.iconBox, isDanger && styles.dangerBox]}>
        <Icon
          name={item.leftIcon}
          size={SCALEWIDTH(4.5)}
          color={getIconColor(isDisable, isDanger)}
        />
      </View>
      <Text type="body1" disable={isDisable} danger={isDanger} style={styles.label}>
        {item.leftLabel}
      </Text>
      {rightLabelIcon && <Icon name={rightLabelIcon} color={COLORS.NEUTRAL40} />}
      {rightLabel ? (
        <Text type="body2" color={item.rightLabelColor ?? COLORS.NEUTRAL40}>
          {rightLabel}
        </Text>
      ) : null}
      {rightIcon ? <Icon name={rightIcon} size={SCALEWIDTH(5)} color={COLORS.NEUTRAL40} /> : null}
    </Touchable>
  )
}

function getIconColor(isDisable: boolean, isDanger: boolean) {
  if (isDisable) return COLORS.NEUTRAL30
  return isDanger ? COLORS.DANGER50 : COLORS.NEUTRAL50
}

/**
 * Evaluated once when the module loads, and needed by the styles below. The component reads it
 * only while rendering, so it may stand after the component.
 */
const isTablet = DeviceScale.isTablet()
const CORNER = SPACING.SPACING_12

/**
 * Later entries of the row's style array win, so `lastDanger` and `lastDisabled` replace the
 * bottom margin that `last` sets.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_8,
    minHeight: SPACING.SPACING_56,
    paddingVertical: SPACING.SPACING_8,
    paddingHorizontal: SPACING.SPACING_12,
    borderColor: COLORS.NEUTRAL20,
    borderBottomWidth: 1,
    // The rows form a frame around the group: each row draws its side borders and the line below it.
    borderLeftWidth: isTablet ? 1 : 0,
    borderRightWidth: isTablet ? 1 : 0,
    backgroundColor: COLORS.NEUTRAL0,
    // Draws the focus outline inside the row, because the next row would cover it.
    outlineOffset: -2,
  },
  first: {
    borderTopWidth: isTablet ? 1 : 0,
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
  },
  last: {
    marginBottom: SPACING.SPACING_16,
    borderBottomWidth: isTablet ? 1 : 0,
    borderBottomLeftRadius: CORNER,
    borderBottomRightRadius: CORNER,
  },
  firstDanger: { marginTop: SPACING.SPACING_8 },
  lastDanger: { marginBottom: SPACING.SPACING_32 },
  lastDisabled: { marginBottom: SPACING.SPACING_8 },
  inPanel: { marginHorizontal: SPACING.SPACING_16 },
  iconBox: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SPACING.SPACING_32,
    height: SPACING.SPACING_32,
    marginRight: SPACING.SPACING_4,
    borderRadius: SPACING.SPACING_8,
    backgroundColor: COLORS.NEUTRAL10,
  },
  dangerBox: { backgroundColor: COLORS.DANGER10 },
  label: { flex: 1 },
})
