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

/**
 * Shown instead of the list of jars while it is loading, if loading has failed, or if the profile
 * has no jars.
 */
export function JarsPlaceholder({ hasFailed, onRetry, placeholder }: JarsPlaceholderProps) {
  const { t } = useTranslate()
  const { isPaidRole } = useRole()

  if (hasFailed) return <LoadFailure onRetry={onRetry} />
  if (isPaidRole) return placeholder
  // Profiles on the device have no jars. The user can still get here through a notice about the
  // jars of another profile.
  return (
    <EmptyContent
      picture={RESOURCES.ICON.EMPTY_BOX}
      width={SCALEWIDTH(20)}
      text={t('jarsBudgetManagement.noJars')}
    />
  )
}
