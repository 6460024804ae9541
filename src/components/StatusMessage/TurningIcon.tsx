import { useEffect, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { Icon, type IconProps } from '@/components/Icon/Icon'

const TURN = 1200

/** An icon that turns for as long as it is there. */
export function TurningIcon(props: IconProps) {
  const [turn] = useState(() => new Animated.Value(0))

  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: TURN,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    )
    turning.start()
    return () => turning.stop()
  }, [turn])

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] })
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Icon {...props} />
    </Animated.View>
  )
}
