import { useEffect, useEffectEvent } from 'react'
import { Keyboard, type StyleProp, View, type ViewStyle } from 'react-native'
import { Button, type ButtonProps } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { useTranslate } from '@/core/translation/useTranslate'
import { useCountDown } from './useCountDown'

interface CountDownButtonProps extends Omit<ButtonProps, 'onPress' | 'style'> {
  /** Seconds for which a press locks the button. */
  time: number
  /** Stands before the time left. */
  textAfterCountDownStop: string
  onPressStart?: () => void
  onCountDownStop?: () => void
  /** Starts by itself as soon as the button is drawn. */
  autoRun?: boolean
  isShowResendTextNotice?: boolean
  /** Of the view that holds the button and the notice. */
  style?: StyleProp<ViewStyle>
}

const twoDigits = (value: number) => String(value).padStart(2, '0')

const minutesAndSeconds = (seconds: number) =>
  `${twoDigits(Math.floor((seconds % 3600) / 60))}:${twoDigits(seconds % 60)}`

/** A button that may be pressed only once in a while: it shows how long it stays locked. */
export function CountDownButton({
  time,
  label,
  textAfterCountDownStop,
  type,
  onPressStart,
  onCountDownStop,
  autoRun = false,
  isShowResendTextNotice = false,
  style,
  ...rest
}: CountDownButtonProps) {
  const { t } = useTranslate()
  const { secondsLeft, start } = useCountDown(onCountDownStop)
  const isRunning = secondsLeft > 0

  const press = () => {
    Keyboard.dismiss()
    start(time)
    onPressStart?.()
  }
  const pressByItself = useEffectEvent(press)

  // biome-ignore lint/correctness/useExhaustiveDependencies: another time starts another count
  useEffect(() => {
    if (autoRun) pressByItself()
  }, [autoRun, time])

  return (
    <View style={style}>
      <Button
        {...rest}
        type={isRunning ? 'disabled' : type}
        label={isRunning ? `${textAfterCountDownStop} ${minutesAndSeconds(secondsLeft)}` : label}
        onPress={press}
      />
      {isShowResendTextNotice && (
        <Text type="caption" centered color={COLORS.NEUTRAL60}>
          {t('authentication.recovery.didNotReceive')}
        </Text>
      )}
    </View>
  )
}
