/*
 * Shows the small controls for choosing and rating, together with text that has highlights or a
 * link. The check boxes, the rating and the radio group are wired to local state, so they react to
 * presses; the two radio marks are fixed pictures of both states.
 */
import { useState } from 'react'
import { CheckBox } from '@/components/CheckBox/CheckBox'
import { MixText } from '@/components/MixText/MixText'
import { OptionRow } from '@/components/OptionRow/OptionRow'
import { Radio } from '@/components/Radio/Radio'
import { RadioGroup } from '@/components/RadioGroup/RadioGroup'
import { Rating } from '@/components/Rating/Rating'
import { COLORS } from '@/core/constants/colors'
import { Specimen } from '../Specimen'

/**
 * Carries two kinds of highlight marks, double angle brackets around the person and b marks around
 * the profile, so one string covers both.
 */
const INVITATION = '<<Lan Anh>> đã mời bạn vào hồ sơ <b>Gia đình nhỏ<b>.'
/**
 * The address is plain text without any marks, so it is up to MixText to find it.
 */
const ADVICE = 'Read https://example.com/tutorial first.'

export default function Marks() {
  // Shared by the check boxes: the second shows the opposite of the first, so pressing either
  // flips both. The third is always checked.
  const [isTicked, setIsTicked] = useState(true)
  const [rating, setRating] = useState(3)
  // Holds the name of the one selected row. Each row compares its own name with it, so choosing
  // one clears the previous choice without further code.
  const [member, setMember] = useState('Lan Anh')

  return (
    <>
      <Specimen row name="check boxes: the last one is disabled">
        <CheckBox checked={isTicked} onPress={() => setIsTicked(!isTicked)} />
        <CheckBox checked={!isTicked} onPress={() => setIsTicked(!isTicked)} />
        <CheckBox checked disabled onPress={() => setIsTicked(!isTicked)} />
      </Specimen>
      <Specimen row name="radio marks">
        <Radio checked />
        <Radio />
      </Specimen>
      <Specimen name="radio group: the arrow keys change the selection">
        <RadioGroup label="member">
          {['Lan Anh', 'Minh', 'Tom'].map((name) => (
            <OptionRow
              key={name}
              label={name}
              isChecked={name === member}
              onPress={() => setMember(name)}
            />
          ))}
        </RadioGroup>
      </Specimen>
      <Specimen name="rating">
        <Rating defaultRating={rating} onFinishRating={setRating} />
      </Specimen>
      <Specimen name="text with highlights, text with a link">
        <MixText type="body1" color={COLORS.NEUTRAL50} isBold>
          {INVITATION}
        </MixText>
        <MixText type="body1">{ADVICE}</MixText>
      </Specimen>
    </>
  )
}
