/*
 * Offers the tags from useKnownTags for selection and reports the new choice as a change to the
 * tags field alone. A long list starts out collapsed, and the button after the chips switches
 * between the short and the full list.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { LayoutMotion } from '@/components/LayoutMotion/LayoutMotion'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { SPACING } from '@/core/constants'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { useTranslate } from '@/core/translation/useTranslate'
import type { OptionsProps } from './CategoryOptions'
import { OptionGroup } from './OptionGroup'
import { useKnownTags } from './useKnownTags'

const MAX_COLLAPSED_TAGS = 5

interface TagOptionsProps extends OptionsProps {
  isGroup: boolean
}

/** The filter options for the tags of the profile's transactions. */
export function TagOptions({ options, onChange, isGroup }: TagOptionsProps) {
  const { t } = useTranslate()
  const tags = useKnownTags(isGroup)
  const [isExpanded, setIsExpanded] = useState(false)
  // Cuts the list for display only: six tags show as five plus the button, and options.tags is
  // passed on uncut, even if it contains a hidden tag.
  const visibleTags = isExpanded ? tags : tags.slice(0, MAX_COLLAPSED_TAGS)

  // The animation is requested before the state changes, so that it is in place for the layout
  // that follows.
  const toggle = () => {
    animateNextLayout()
    setIsExpanded(!isExpanded)
  }

  // LayoutMotion receives the full tag count, not the visible one, so the value changes when tags
  // load but not when the group expands or collapses.
  return (
    <LayoutMotion of={tags.length}>
      <OptionGroup
        title={t('filter.tags')}
        options={visibleTags.map((tag) => ({ key: tag, label: tag }))}
        selected={options.tags}
        onChange={(tags) => onChange({ tags })}
      >
        {tags.length > MAX_COLLAPSED_TAGS && (
          <Touchable
            accessibilityState={{ expanded: isExpanded }}
            debounceTime={0}
            onPress={toggle}
            style={styles.more}
          >
            <Text type="h6" primary>
              {t(isExpanded ? 'filter.showLess' : 'filter.showMore')}
            </Text>
          </Touchable>
        )}
      </OptionGroup>
    </LayoutMotion>
  )
}

const styles = StyleSheet.create({ more: { padding: SPACING.SPACING_8 } })
