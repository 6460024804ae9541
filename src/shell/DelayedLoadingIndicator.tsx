import { useEffect, useState } from 'react'
import { ActivityIndicator, StyleSheet } from 'react-native'
import { COLORS } from '@/core/constants'

/** In milliseconds. */
const INDICATOR_DELAY = 1000

/** A loading indicator that appears after a delay, so that it does not flash during short waits. */
export function DelayedLoadingIndicator() {
  const [isVisible, setIsVisible] = useState(false)

  useEffect(() => {
    const timer = setTimeout(() => setIsVisible(true), INDICATOR_DELAY)
    return () => clearTimeout(timer)
  }, [])

  return isVisible ? <ActivityIndicator color={COLORS.PRIMARY70} style={styles.fill} /> : null
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
