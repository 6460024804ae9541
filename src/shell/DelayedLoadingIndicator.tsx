import { useEffect, useState } from 'react'
import { ActivityIndicator, StyleSheet } from 'react-native'
import { COLORS } from '@/core/constants'

/** In milliseconds. */
const INDICATOR_DELAY = 1000

/** A loading indicator that only appears if loading takes a while. During short waits, it would just flash. */
export function DelayedLoadingIndicator() {
  const [isVisible, setIsVisible] = useState(false)

  useEffect(() => {
    const timer = setTimeout(() => setIsVisible(true), INDICATOR_DELAY)
    return () => clearTimeout(timer)
  }, [])

  return isVisible ? <ActivityIndicator color={COLORS.PRIMARY70} style={styles.fill} /> : null
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
