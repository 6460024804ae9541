/*
 * Draws an info icon that passes the jar's code to showJarExplanation when pressed. The button
 * appears for every code it is given, even one without an explanation, and pressing it then opens
 * nothing.
 */
import { Icon } from '@/components/Icon/Icon'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { category } from '@/core/utils/category'
import { showJarExplanation } from './showJarExplanation'

interface JarInfoButtonProps {
  /** The jar's code. */
  code: string
}

/** A button that explains what a jar is for. */
export function JarInfoButton({ code }: JarInfoButtonProps) {
  const { t, tText } = useTranslate()

  // The icon carries no text, so the label gives screen readers both the action and the jar's
  // name.
  return (
    <Touchable
      accessibilityLabel={`${t('control.info')}: ${tText(category(code, true).category)}`}
      hitSlop={10}
      onPress={() => showJarExplanation(code)}
    >
      <Icon name="info" size={SPACING.SPACING_18} color={COLORS.NEUTRAL40} />
    </Touchable>
  )
}
