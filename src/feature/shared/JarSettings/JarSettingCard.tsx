import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { LabelWithAmount } from '@/components/FittedText/LabelWithAmount'
import { useScrollIntoView } from '@/components/KeypadPage/useScrollIntoView'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import { CategoryIcon } from '@/feature/shared/CategoryIcon/CategoryIcon'
import { JarInfoButton } from '@/feature/shared/JarInfo/JarInfoButton'

interface JarSettingCardProps {
  /** The jar's code. */
  code: string
  /** Whether the user is editing this jar with the keypad. */
  isActive?: boolean
  /** The control next to the jar's name, such as a switch. */
  control: ReactNode
  /** Content below the jar's name and the control. */
  children?: ReactNode
}

/** A jar in a list of settings. */
export function JarSettingCard({ code, isActive = false, control, children }: JarSettingCardProps) {
  const { tText } = useTranslate()
  const cardRef = useScrollIntoView(isActive)

  return (
    <View ref={cardRef} collapsable={false} style={styles.card}>
      <View style={styles.line}>
        <CategoryIcon code={code} />
        <LabelWithAmount amount={control} minLabelWidth={MIN_LABEL_WIDTH} style={styles.setting}>
          <View style={styles.name}>
            <Text type="body1" numberOfLines={1} style={styles.text}>
              {tText(category(code, true).category)}
            </Text>
            <JarInfoButton code={code} />
          </View>
        </LabelWithAmount>
      </View>
      {children}
    </View>
  )
}

/** Wide enough for the longest name and the info button. */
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
