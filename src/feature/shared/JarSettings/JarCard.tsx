import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useKeptInSight } from '@/components/KeypadPage/useKeptInSight'
import { SumBeside } from '@/components/Sum/SumBeside'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import { CategoryMark } from '@/feature/shared/CategoryMark/CategoryMark'
import { JarInfo } from '@/feature/shared/JarInfo/JarInfo'

interface JarCardProps {
  /** The jar's code. */
  code: string
  /** Whether the user is editing this jar with the keypad. */
  isTyped?: boolean
  /** The control for the setting, at the end of the line with the jar's name. */
  control: ReactNode
  /** Shown below that line. */
  children?: ReactNode
}

/** A jar in a list of settings. */
export function JarCard({ code, isTyped: isActive = false, control, children }: JarCardProps) {
  const { tText } = useTranslate()
  const cardRef = useKeptInSight(isActive)

  return (
    <View ref={cardRef} collapsable={false} style={styles.card}>
      <View style={styles.line}>
        <CategoryMark code={code} />
        <SumBeside sum={control} least={MIN_LABEL_WIDTH} style={styles.setting}>
          <View style={styles.name}>
            <Text type="body1" numberOfLines={1} style={styles.text}>
              {tText(category(code, true).category)}
            </Text>
            <JarInfo code={code} />
          </View>
        </SumBeside>
      </View>
      {children}
    </View>
  )
}

/** Fits the longest name and the info button. */
const MIN_LABEL_WIDTH = normalize(118)

const styles = StyleSheet.create({
  card: {
    gap: SPACING.SPACING_12,
    padding: SPACING.SPACING_12,
    borderWidth: 1,
    borderRadius: SPACING.SPACING_12,
    borderColor: COLORS.NEUTRAL20,
    backgroundColor: COLORS.NEUTRAL0,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_10 },
  setting: { rowGap: SPACING.SPACING_8 },
  name: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_6 },
  text: { flexShrink: 1 },
})
