import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { HighlightedText } from '@/components/HighlightedText/HighlightedText'
import { Icon } from '@/components/Icon/Icon'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import DeviceScale, { normalize, SPACING } from '@/core/constants/deviceScale'
import type { IconName } from '@/core/constants/iconNames'
import { navigate } from '@/core/navigation/navigationRef'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import type { Transaction } from '@/core/types/transaction'

/** What every list tells its rows. */
export interface CardProps {
  transaction: Transaction
  /** The text of a search, whose letters stand out. */
  searchWords?: string
  /** The order of the list does not tell the date. */
  isSorting?: boolean
  style?: StyleProp<ViewStyle>
  /** In place of opening the transaction; on a tablet, which shows it beside the list, nothing else does. */
  onPress?: (id: string) => void
}

interface CardFrameProps extends Omit<CardProps, 'isSorting'> {
  height: number
  icon?: IconName
  iconColor: string
  /** Under the icon. */
  mark?: ReactNode
  /** The lines under the description. */
  children: ReactNode
  amounts: ReactNode
}

/** The look of the small lines. */
export const caption = { type: 'caption', numberOfLines: 1, color: COLORS.NEUTRAL60 } as const

const openDetail = (id: string) => navigate(MAIN_BOTTOM_TAB_ROUTE.TRANSACTION_DETAIL, { id })

/** The frame of both cards. */
export function Card({
  transaction: { _id, description },
  searchWords,
  height,
  icon,
  iconColor,
  mark,
  children,
  amounts,
  style,
  onPress = DeviceScale.isTablet() ? undefined : openDetail,
}: CardFrameProps) {
  return (
    <Touchable
      activeOpacity={0.6}
      disabled={!onPress}
      onPress={() => onPress?.(_id)}
      style={[styles.card, { height }, style]}
    >
      <View style={styles.icon}>
        <View style={styles.frame}>
          {icon && <Icon name={icon} size={normalize(24)} color={iconColor} />}
        </View>
        {mark}
      </View>
      <View style={styles.texts}>
        <HighlightedText
          type="body2"
          numberOfLines={1}
          text={description || '-'}
          searchWords={searchWords}
        />
        {children}
      </View>
      <View style={styles.amounts}>{amounts}</View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_12,
    paddingHorizontal: SPACING.SPACING_16,
    backgroundColor: COLORS.NEUTRAL0,
    // The list cuts off what lies outside a row.
    outlineOffset: -2,
  },
  icon: { alignItems: 'center', gap: SPACING.SPACING_2 },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: normalize(40),
    height: normalize(40),
    borderWidth: 1,
    borderRadius: SPACING.SPACING_12,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
  texts: { flex: 1 },
  amounts: { alignItems: 'flex-end', maxWidth: '50%' },
})
