/*
 * Shows the profile's tags as chips, at first only a few of them, with a button to show the rest.
 * The tags come from useProfileTags and the selection from the parent; only the expanded state
 * lives here.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { LayoutAnimator } from '@/components/LayoutAnimator/LayoutAnimator'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { SPACING } from '@/core/constants'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { useTranslate } from '@/core/translation/useTranslate'
import type { FilterSectionProps } from './CategoryFilterOptions'
import { FilterOptionGroup } from './FilterOptionGroup'
import { useProfileTags } from './useProfileTags'

const MAX_COLLAPSED_TAGS = 5

interface TagFilterOptionsProps extends FilterSectionProps {
  isGroup: boolean
}

/** The filter options for the tags of the profile's transactions. */
export function TagFilterOptions({ options, onChange, isGroup }: TagFilterOptionsProps) {
  const { t } = useTranslate()
  const tags = useProfileTags(isGroup)
  const [isExpanded, setIsExpanded] = useState(false)
  // With seven tags, the collapsed group shows the first five. A selected tag further down is
  // hidden but stays selected, because the full selection is still passed on.
  const visibleTags = isExpanded ? tags : tags.slice(0, MAX_COLLAPSED_TAGS)

  const toggle = () => {
    animateNextLayout()
    setIsExpanded(!isExpanded)
  }

  // The tag count changes when tags arrive after the first render, which triggers the animator.
  // Expanding leaves the count as it is, so toggle asks for its own animation. Exactly five tags
  // need no button.
  return (
    <LayoutAnimator trigger={tags.length}>
      <FilterOptionGroup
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
      </FilterOptionGroup>
    </LayoutAnimator>
  )
}

const styles = StyleSheet.create({ more: { padding: SPACING.SPACING_8 } })
