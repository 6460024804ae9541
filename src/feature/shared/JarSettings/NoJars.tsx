import type { ReactNode } from 'react'
import { EmptyPlace } from '@/components/EmptyPlace/EmptyPlace'
import { LoadFailure } from '@/components/LoadFailure/LoadFailure'
import { RESOURCES, SCALEWIDTH } from '@/core/constants'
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
    <EmptyPlace
      picture={RESOURCES.ICON.EMPTY_BOX}
      width={SCALEWIDTH(20)}
      text={t('jarsBudgetManagement.noJars')}
    />
  )
}
