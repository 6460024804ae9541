import { Button } from '@/components/Button/Button'
import { EmptyContent } from '@/components/EmptyContent/EmptyContent'
import { normalize } from '@/core/constants/deviceScale'
import { RESOURCES } from '@/core/constants/resources'
import { useTranslate } from '@/core/translation/useTranslate'

/** An error message with a retry button, for a screen that could not be loaded. */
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
