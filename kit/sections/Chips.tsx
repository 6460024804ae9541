/*
 * Shows chips that can be removed, selected, scrolled or only read. Two pieces of state make it
 * interactive: the list of tags, which shrinks with each removal, and one flag that the three
 * selectable chips share. The remaining chips have a handler that does nothing, or none at all if
 * they are read-only.
 */
import { useState } from 'react'
import { Chip } from '@/components/Chip/Chip'
import { HorizontalScroll } from '@/components/HorizontalScroll/HorizontalScroll'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'
import { Avatar } from '@/shell/sharedComponents'
import { Specimen } from '../Specimen'

/**
 * Shows what a chip does with a label that does not fit on a line.
 */
const LONG = 'một thẻ dài đến mức không còn chỗ nào trên một dòng của điện thoại'

export default function Chips() {
  const { t } = useTranslate()
  // The text of a tag is also its key and what the removal compares, so the texts have to differ.
  // Removing 'bữa trưa' leaves 'cà phê' and the long one. Removed tags come back when the section
  // is mounted again.
  const [tags, setTags] = useState(['cà phê', 'bữa trưa', LONG])
  // One flag for two opposite chips: true selects "play" and false selects "give", so exactly one
  // of them is selected. The chip with the avatar stays unselected, but a press on it switches the
  // other two.
  const [isChosen, setIsChosen] = useState(true)

  // What stands beside a label is either an `icon` or a child, such as the avatar. That avatar
  // gets its size three times, for the width, the height and the default avatar, and the three
  // have to change together. The empty handlers of the filters and replies matter, because they
  // set these chips apart from the read-only ones, which have no `onPress`.
  return (
    <>
      <Specimen row name="removable">
        {tags.map((tag) => (
          <Chip
            key={tag}
            isRemovable
            label={tag}
            onPress={() => setTags(tags.filter((other) => other !== tag))}
          />
        ))}
      </Specimen>
      <Specimen row name="active filters">
        <Chip isRemovable look="primary" label={t('dateRange.this-month')} onPress={() => {}} />
        <Chip isRemovable look="primary" icon="tags" label="cà phê" onPress={() => {}} />
        <Chip isRemovable lineThrough look="primary" label="Lan Anh" onPress={() => {}} />
      </Specimen>
      <Specimen row name="selectable">
        <Chip
          icon="play"
          iconColor={COLORS.DANGER50}
          isSelected={isChosen}
          label={t('category.play')}
          onPress={() => setIsChosen(!isChosen)}
        />
        <Chip
          icon="give"
          iconColor={COLORS.ACCENT4}
          isSelected={!isChosen}
          label={t('category.give')}
          onPress={() => setIsChosen(!isChosen)}
        />
        <Chip isSelected={false} label="Lan Anh" onPress={() => setIsChosen(!isChosen)}>
          <Avatar
            width={SPACING.SPACING_20}
            height={SPACING.SPACING_20}
            defaultAvatarSize={SPACING.SPACING_20}
          />
        </Chip>
      </Specimen>
      <Specimen name="more chips than fit on a line">
        <HorizontalScroll contentContainerStyle={{ gap: SPACING.SPACING_8 }}>
          {Array.from({ length: 12 }, (_, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the order of the chips never changes
            <Chip key={index} label={`cà phê ${index + 1}`} onPress={() => {}} />
          ))}
        </HorizontalScroll>
      </Specimen>
      <Specimen row name="replies in the chat">
        <Chip look="primary" textType="body2" label={t('chat.addExpense')} onPress={() => {}} />
        <Chip textType="body1" label={t('dateRange.last-7-days')} onPress={() => {}} />
        <Chip textType="caption" label={t('messagesReply.addTags')} onPress={() => {}} />
      </Specimen>
      <Specimen row name="read-only: unchanged, added, removed">
        <Chip icon="tags" look="dark" label="food" />
        <Chip icon="tags" look="added" label="cafe" />
        <Chip icon="tags" look="removed" lineThrough label="trip" />
      </Specimen>
    </>
  )
}
