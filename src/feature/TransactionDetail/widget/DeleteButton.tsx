/*
 * Draws the delete button and hands each press to onDelete; it asks for no confirmation itself, so
 * the caller has to.
 */
import { Button } from '@/components/Button/Button'
import { Icon } from '@/components/Icon/Icon'
import { COLORS, normalize } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

export function DeleteButton({ onDelete }: { onDelete: () => void }) {
  const { t } = useTranslate()

  return (
    <Button danger label={t('transactionDetail.delete')} onPress={onDelete}>
      <Icon name="delete" size={normalize(20)} color={COLORS.DANGER50} />
    </Button>
  )
}
