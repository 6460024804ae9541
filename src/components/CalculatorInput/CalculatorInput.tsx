import { useId } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { FittedText } from '@/components/FittedText/FittedText'
import { getRequiredTextWidth } from '@/components/FittedText/fitFontSize'
import { Icon } from '@/components/Icon/Icon'
import { ErrorMessage } from '@/components/Input/ErrorMessage'
import { FieldLabel } from '@/components/Input/FieldLabel'
import { getErrorProps } from '@/components/Input/getErrorProps'
import { INPUT_HEIGHT } from '@/components/Input/inputHeight'
import { ScreenReaderAnnouncement } from '@/components/ScreenReaderText/ScreenReaderAnnouncement'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { FONTS } from '@/core/constants/fonts'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { CurrencyPopup } from './CurrencyPopup'

interface CalculatorInputProps {
  label?: string
  /** The text from `useCalculator`. */
  value?: string
  /** Opens the calculator. */
  onPress?: () => void
  isVisibleCalc?: boolean
  /** Adds an asterisk to the label. */
  isRequire?: boolean
  errorMessage?: string
  currencyCode?: string
  /** Receives the code of the selected currency. Omit this to prevent users from changing the currency. */
  onSelected?: (code: string) => void
  isShowLabel?: boolean
  isShowCurrencyPopup?: boolean
  isShowRightIcon?: boolean
  hasCurrencySymbol?: boolean
  textStyle?: StyleProp<TextStyle>
  /** The style of the frame. */
  style?: StyleProp<ViewStyle>
}

/** A form field for an amount, which the user enters on the calculator. */
export function CalculatorInput({
  label,
  value,
  onPress,
  isVisibleCalc = false,
  isRequire,
  errorMessage,
  currencyCode,
  onSelected,
  isShowLabel = true,
  isShowCurrencyPopup = true,
  isShowRightIcon = true,
  hasCurrencySymbol = false,
  textStyle,
  style,
}: CalculatorInputProps) {
  const { t } = useTranslate()
  const { formatAmountCalculator, getCurrencySymbol } = useMoneyFormat()
  const messageId = useId()
  const symbol = hasCurrencySymbol ? getCurrencySymbol(currencyCode) : ''
  const amount = formatAmountCalculator(value)
  // Allows a long calculation to wrap after an operator, but not within a number.
  const text = `${symbol} ${amount.replace(/[-+×÷]/g, `$&${ZERO_WIDTH_SPACE}`)}`
  const numbers = text.split(ZERO_WIDTH_SPACE)

  return (
    <View>
      {isShowLabel && <FieldLabel label={label} isRequire={isRequire} />}
      <View
        style={[
          styles.frame,
          isVisibleCalc && styles.focused,
          !!errorMessage && styles.error,
          style,
        ]}
      >
        {isShowCurrencyPopup && onSelected && (
          <CurrencyPopup currencyCode={currencyCode} onSelected={onSelected} />
        )}
        <Touchable
          accessibilityLabel={`${label ?? t('transactionCRUD.amount')}: ${amount}`}
          accessibilityState={{ expanded: isVisibleCalc }}
          {...(errorMessage && getErrorProps(messageId, errorMessage))}
          activeOpacity={0.6}
          debounceTime={0}
          onPress={onPress}
          // Hides the focus outline while the calculator is open, because the frame is already highlighted.
          style={[
            styles.field,
            // The amount moves to the line below the currency if it does not fit beside it.
            { flexBasis: getRequiredTextWidth(numbers, FONTS.SIZE.h5) + EXTRA_WIDTH },
            isVisibleCalc && { outlineWidth: 0 },
          ]}
        >
          <View style={styles.amount}>
            <FittedText
              type="h5"
              text={text}
              sameSizeTexts={numbers}
              style={[styles.digits, textStyle]}
            />
          </View>
          {isShowRightIcon && (
            <View style={styles.icon}>
              <Icon name="calculator" size={SPACING.SPACING_20} color={COLORS.NEUTRAL50} />
            </View>
          )}
        </Touchable>
      </View>
      {isVisibleCalc && <ScreenReaderAnnouncement text={amount} />}
      {errorMessage ? (
        <ErrorMessage id={messageId} message={errorMessage} frameStyle={styles.frame} />
      ) : null}
    </View>
  )
}

/** The width of the field without the amount: its margins and its icon. */
const EXTRA_WIDTH = SPACING.SPACING_56 + SPACING.SPACING_10

const ZERO_WIDTH_SPACE = '\u200b'

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    minHeight: INPUT_HEIGHT,
    marginBottom: SPACING.SPACING_14,
    borderWidth: 1,
    borderRadius: SPACING.SPACING_12,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
  focused: { borderColor: COLORS.PRIMARY60, backgroundColor: COLORS.PRIMARY10 },
  error: { borderColor: COLORS.DANGER50 },
  field: {
    flexDirection: 'row',
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    minHeight: INPUT_HEIGHT,
  },
  amount: {
    flex: 1,
    paddingVertical: SPACING.SPACING_4,
    paddingHorizontal: SPACING.SPACING_10,
  },
  digits: { textAlign: 'right' },
  icon: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    marginVertical: SPACING.SPACING_8,
    paddingHorizontal: SPACING.SPACING_12,
    borderLeftWidth: 1,
    borderColor: COLORS.NEUTRAL20,
  },
})
