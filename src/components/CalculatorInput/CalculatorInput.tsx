import { useId } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { ErrorMessage } from '@/components/Input/ErrorMessage'
import { FieldLabel } from '@/components/Input/FieldLabel'
import { INPUT_HEIGHT } from '@/components/Input/inputHeight'
import { tellError } from '@/components/Input/tellError'
import { SpokenText } from '@/components/SpokenText/SpokenText'
import { Sum } from '@/components/Sum/Sum'
import { sumRoom } from '@/components/Sum/sumSize'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { FONTS } from '@/core/constants/fonts'
import { useTranslate } from '@/core/translation/useTranslate'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { CurrencyPopup } from './CurrencyPopup'

interface CalculatorInputProps {
  label?: string
  /** The text of `useCalculator`. */
  value?: string
  /** Opens the calculator. */
  onPress?: () => void
  isVisibleCalc?: boolean
  /** Draws a star after the label. */
  isRequire?: boolean
  errorMessage?: string
  currencyCode?: string
  /** Receives a chosen currency; without it there is no choice. */
  onSelected?: (code: string) => void
  isShowLabel?: boolean
  isShowCurrencyPopup?: boolean
  isShowRightIcon?: boolean
  hasCurrencySymbol?: boolean
  textStyle?: StyleProp<TextStyle>
  /** Of the frame. */
  style?: StyleProp<ViewStyle>
}

/** The field of an amount, which is typed on the calculator. */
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
  // A long calculation goes on in the next line, where it breaks between two numbers.
  const text = `${symbol} ${amount.replace(/[-+×÷]/g, `$&${BREAK}`)}`
  const numbers = text.split(BREAK)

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
          {...(errorMessage && tellError(messageId, errorMessage))}
          activeOpacity={0.6}
          debounceTime={0}
          onPress={onPress}
          // While the calculator types into it, the frame shows that.
          style={[
            styles.field,
            // Below the currency, where that leaves too little.
            { flexBasis: sumRoom(numbers, FONTS.SIZE.h5) + BESIDE },
            isVisibleCalc && { outlineWidth: 0 },
          ]}
        >
          <View style={styles.amount}>
            <Sum type="h5" text={text} among={numbers} style={[styles.digits, textStyle]} />
          </View>
          {isShowRightIcon && (
            <View style={styles.icon}>
              <Icon name="calculator" size={SPACING.SPACING_20} color={COLORS.NEUTRAL50} />
            </View>
          )}
        </Touchable>
      </View>
      {isVisibleCalc && <SpokenText text={amount} />}
      {errorMessage ? (
        <ErrorMessage id={messageId} message={errorMessage} frameStyle={styles.frame} />
      ) : null}
    </View>
  )
}

/** The margins of the amount and the icon behind it. */
const BESIDE = SPACING.SPACING_56 + SPACING.SPACING_10

/** A place where a line may end. */
const BREAK = '\u200b'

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
