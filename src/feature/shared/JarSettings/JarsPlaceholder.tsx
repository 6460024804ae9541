import type { ReactNode } from 'react'
import { EmptyContent } from '@/components/EmptyContent/EmptyContent'
import { LoadFailure } from '@/components/LoadFailure/LoadFailure'
import { RESOURCES, SCALEWIDTH } from '@/core/constants'
import { useRole } from '@/core/session/useRole'
import { useTranslate } from '@/core/translation/useTranslate'

interface JarsPlaceholderProps {
  hasFailed: boolean
  onRetry: () => void
  /** Shown while the jars are loading. */
  placeholder: ReactNode
}

/** Replaces the list of jars while it loads, after a failure, or if the profile has no jars. */
export function JarsPlaceholder({ hasFailed, onRetry, placeholder }: JarsPlaceholderProps) {
  const { t } = useTranslate()
  const { isPaidRole } = useRole()

  if (hasFailed) return <LoadFailure onRetry={onRetry} />
  if (isPaidRole) return placeholder
  // A notice about a jar opens this screen even if the selected profile has no jars.
  return (
    <EmptyContent
      picture={RESOURCES.ICON.EMPTY_BOX}
      width={SCALEWIDTH(20)}
      text={t('jarsBudgetManagement.noJars')}
    />
  )
}
