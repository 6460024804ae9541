import { Button } from '@/components/Button/Button'
import { EmptyContent } from '@/components/EmptyContent/EmptyContent'
import { normalize } from '@/core/constants/deviceScale'
import { RESOURCES } from '@/core/constants/resources'
import { useTranslate } from '@/core/translation/useTranslate'

/** Replaces content that could not be loaded and offers to try again. */
export function LoadFailure({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslate()

  return (
    <EmptyContent
      picture={RESOURCES.ICON.MAINTENANCE}
      width={normalize(200)}
      text={t('toast.internal')}
    >
      <Button label={t('tryAgain')} onPress={onRetry} />
    </EmptyContent>
  )
}
