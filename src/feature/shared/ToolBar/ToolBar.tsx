import { useRoute } from '@react-navigation/native'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Background } from '@/components/Background/Background'
import { Iconography } from '@/components/Iconography/Iconography'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import type { IconName } from '@/core/constants/iconNames'
import { RESOURCES } from '@/core/constants/resources'
import { PinControl, type PinControlProps } from './PinControl'

export interface ToolBarProps extends Omit<PinControlProps, 'backgroundColor'> {
  leftIcon?: IconName
  isShowLeftIcon?: boolean
  /** The title. */
  label: string
  onPressClose?: () => void
  leftBtnAndTitleWrapperStyle?: StyleProp<ViewStyle>
  labelTextStyle?: StyleProp<TextStyle>
  /** Of the bar. */
  style?: StyleProp<ViewStyle>
}

const ROUTES_WITH_SMALL_TITLE = ['TRANSACTION_DETAIL', 'INCOME_AUTO_SPLIT', 'LOW_BUDGET_WARNING']

/** The bar at the top of a screen that can be pinned. */
export function ToolBar({
  leftIcon = 'close',
  isShowLeftIcon = true,
  label,
  onPressClose,
  leftBtnAndTitleWrapperStyle,
  labelTextStyle,
  style,
  ...pin
}: ToolBarProps) {
  const { top } = useSafeAreaInsets()
  const hasSmallTitle = ROUTES_WITH_SMALL_TITLE.includes(useRoute().name)

  return (
    <Background
      source={RESOURCES.BACKGROUND.AUTHENTICATION_HEADER_BACKGROUND}
      style={[styles.bar, { paddingTop: top }, style]}
    >
      <View style={styles.row}>
        <View style={[styles.left, leftBtnAndTitleWrapperStyle]}>
          {isShowLeftIcon && (
            <Iconography
              name={leftIcon}
              size={BUTTON_SIZE}
              iconSize={normalize(20)}
              borderRadius={BUTTON_SIZE / 2}
              iconColor={COLORS.PRIMARY70}
              onPress={onPressClose}
            />
          )}
          <Text
            type={hasSmallTitle ? 'h4' : 'h3'}
            numberOfLines={1}
            accessibilityRole="header"
            style={[styles.title, labelTextStyle]}
          >
            {label}
          </Text>
        </View>
        <PinControl {...pin} />
      </View>
    </Background>
  )
}

const BUTTON_SIZE = normalize(35)

const styles = StyleSheet.create({
  bar: {
    justifyContent: 'flex-end',
    minHeight: SPACING.SPACING_24 * 2,
    paddingHorizontal: SPACING.SPACING_16,
    paddingBottom: SPACING.SPACING_H_6,
    backgroundColor: COLORS.HEADER,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  left: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  title: { flexShrink: 1, paddingHorizontal: SPACING.SPACING_8 },
})
