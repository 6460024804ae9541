import { useEffect, useState } from 'react'
import { ActivityIndicator, StyleSheet } from 'react-native'
import { COLORS } from '@/core/constants'

const PATIENCE = 1000

/** Shows that something takes its time, but only once it does: a shorter sight of it is mere unrest. */
export function LateIndicator() {
  const [isLate, setIsLate] = useState(false)

  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE)
    return () => clearTimeout(timer)
  }, [])

  return isLate ? <ActivityIndicator color={COLORS.PRIMARY70} style={styles.fill} /> : null
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
