import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { LoadFailure } from '@/components/LoadFailure/LoadFailure'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { SCALEWIDTH, SPACING } from '@/core/constants/deviceScale'
import { RESOURCES } from '@/core/constants/resources'
import { useRole } from '@/core/session/useRole'
import { useTranslate } from '@/core/translation/useTranslate'

interface NoJarsProps {
  hasFailed: boolean
  onRetry: () => void
  /** Stands there while the jars are on their way. */
  placeholder: ReactNode
}

/** In the place of the jars: they are loading, could not be loaded, or the profile has none. */
export function NoJars({ hasFailed, onRetry, placeholder }: NoJarsProps) {
  const { t } = useTranslate()
  const { isPaidRole } = useRole()

  if (hasFailed) return <LoadFailure onRetry={onRetry} />
  if (isPaidRole) return placeholder
  // A warning about another profile's jar leads here, whichever profile is selected.
  return (
    <View style={styles.center}>
      <Image source={RESOURCES.ICON.EMPTY_BOX} resizeMode="contain" style={styles.picture} />
      <Text type="body1" centered color={COLORS.NEUTRAL60}>
        {t('jarsBudgetManagement.noJars')}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  center: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACING_12,
    padding: SPACING.SPACING_24,
  },
  picture: { width: SCALEWIDTH(20), height: SCALEWIDTH(20) },
})
