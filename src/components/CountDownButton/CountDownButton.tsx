import { useEffect, useEffectEvent } from 'react'
import { Keyboard, type StyleProp, View, type ViewStyle } from 'react-native'
import { Button, type ButtonProps } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { useTranslate } from '@/core/translation/useTranslate'
import { useCountDown } from './useCountDown'

interface CountDownButtonProps extends Omit<ButtonProps, 'onPress' | 'style'> {
  /** How many seconds the button stays disabled after a press. */
  time: number
  /** The text before the remaining time. */
  textAfterCountDownStop: string
  onPressStart?: () => void
  onCountDownStop?: () => void
  /** Starts the countdown on mount. */
  autoRun?: boolean
  isShowResendTextNotice?: boolean
  style?: StyleProp<ViewStyle>
}

const padToTwoDigits = (value: number) => String(value).padStart(2, '0')

const formatMinutesAndSeconds = (seconds: number) =>
  `${padToTwoDigits(Math.floor((seconds % 3600) / 60))}:${padToTwoDigits(seconds % 60)}`

/** A button that cannot be pressed again until a countdown ends, for example to send another e-mail. */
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

  const startCountDown = () => {
    Keyboard.dismiss()
    start(time)
    onPressStart?.()
  }
  const startAutomatically = useEffectEvent(startCountDown)

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new time restarts the countdown
  useEffect(() => {
    if (autoRun) startAutomatically()
  }, [autoRun, time])

  return (
    <View style={style}>
      <Button
        {...rest}
        type={isRunning ? 'disabled' : type}
        label={
          isRunning ? `${textAfterCountDownStop} ${formatMinutesAndSeconds(secondsLeft)}` : label
        }
        onPress={startCountDown}
      />
      {isShowResendTextNotice && (
        <Text type="caption" centered color={COLORS.NEUTRAL60}>
          {t('authentication.recovery.didNotReceive')}
        </Text>
      )}
    </View>
  )
}
