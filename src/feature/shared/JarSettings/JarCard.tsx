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
  /** The keypad types into it. */
  isTyped?: boolean
  /** What is set, at the end of the jar's line. */
  control: ReactNode
  /** Stands below that line. */
  children?: ReactNode
}

/** One jar in a list of settings. */
export function JarCard({ code, isTyped = false, control, children }: JarCardProps) {
  const { tText } = useTranslate()
  const card = useKeptInSight(isTyped)

  return (
    <View ref={card} collapsable={false} style={styles.card}>
      <View style={styles.line}>
        <CategoryMark code={code} />
        <SumBeside sum={control} least={LEAST} style={styles.setting}>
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

/** Of the longest name and its explanation. */
const LEAST = normalize(118)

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
