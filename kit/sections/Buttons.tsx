/*
 * Shows the buttons and icon buttons in their variants, all connected to one press counter. The
 * first caption displays the count, so it tells whether a press on any of them came through. Most
 * labels are translated, so switching the language also shows the buttons with texts of another
 * length.
 */
import { useState } from 'react'
import { Button } from '@/components/Button/Button'
import { ButtonIcon } from '@/components/ButtonIcon/ButtonIcon'
import { Icon } from '@/components/Icon/Icon'
import { IconImage } from '@/components/IconImage/IconImage'
import { Iconography } from '@/components/Iconography/Iconography'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants/colors'
import { RESOURCES } from '@/core/constants/resources'
import { useTranslate } from '@/core/translation/useTranslate'
import { Specimen } from '../Specimen'

export default function Buttons() {
  const { t } = useTranslate()
  // Counts for the whole section: a press on the first button and one on the edit icon make 2,
  // although the icon is in another specimen.
  const [presses, setPresses] = useState(0)
  // Adds to the count of the render that created it. Each press causes a new render, which creates
  // the handler again with the next count.
  const press = () => setPresses(presses + 1)

  // The second specimen separates three props that are easily confused: `type="disabled"` for a
  // form that is not complete, `loading`, and `disabled`. They all keep the same handler, so a
  // rising count shows which of them still respond. An icon is passed as a child, which can be an
  // `IconImage` for a picture or an `Icon` for a glyph.
  return (
    <>
      <Specimen name={`default, secondary, danger: pressed ${presses} times`}>
        <Button label={t('button.continue')} onPress={press} />
        <Button secondary label={t('button.setUpLater')} onPress={press} />
        <Button danger label={t('transactionDetail.delete')} onPress={press} />
      </Specimen>
      <Specimen name="incomplete form, loading, disabled">
        <Button type="disabled" label={t('button.continue')} onPress={press} />
        <Button loading label={t('button.continue')} onPress={press} />
        <Button disabled label={t('button.continue')} onPress={press} />
      </Specimen>
      <Specimen row name="with an icon, small texts, long label">
        <Button secondary label="Google" onPress={press}>
          <IconImage source={RESOURCES.ICON.GOOGLE} size={20} />
        </Button>
        <Button textType="caption" label={t('button.accept')} onPress={press} />
        <Button textType="label" secondary label={t('button.decline')} onPress={press} />
        <Button label={t('voiceChatTutorial.title1')} onPress={press}>
          <Icon name="microphone" />
        </Button>
      </Specimen>
      <Specimen row name="icon buttons">
        <ButtonIcon name="edit" size={20} onPress={press} />
        <ButtonIcon name="delete" size={20} color={COLORS.DANGER50} onPress={press} />
        <Iconography name="arrow_left" backgroundColor={COLORS.NEUTRAL10} onPress={press} />
        <Iconography name="close" isShadow onPress={press} />
        <Text type="caption">{t('control.close')}</Text>
      </Specimen>
    </>
  )
}
