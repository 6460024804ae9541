/*
 * Shows the members as radio options and returns the chosen one through hide. A tap on a row only
 * changes the local index; the Apply button turns that index into a member and hands it over.
 * Without members, a note takes the place of the rows and the button stays disabled.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { MemberAvatar } from '@/components/Avatar/MemberAvatar'
import { Button } from '@/components/Button/Button'
import { OptionRow } from '@/components/OptionRow/OptionRow'
import { RadioGroup } from '@/components/RadioGroup/RadioGroup'
import { Text } from '@/components/Text/Text'
import { SCALEHEIGHT, SPACING } from '@/core/constants/deviceScale'
import { isInactiveMember } from '@/core/constants/memberStates'
import { useTranslate } from '@/core/translation/useTranslate'
import type { SharedMember } from '@/core/types/accountProfile'
import { panelStyles } from './panelStyles'

export interface MemberChoice {
  members: readonly SharedMember[]
  /** The index of the selected member. */
  indexMemberSelected?: number
}

/**
 * The member together with its position in the list, so the caller can pass that position back as
 * indexMemberSelected the next time.
 */
export type SelectedMember = SharedMember & { indexMemberSelected: number }

export interface SelectMemberProps {
  data?: MemberChoice
  /**
   * Called only by the Apply button, and only with a member selected.
   */
  hide: (member: SelectedMember) => void
}

export function SelectMember({ data, hide }: SelectMemberProps) {
  const { t } = useTranslate()
  const members = data?.members ?? []
  // The value -1 stands for no selection. The operator ?? keeps a given index of 0, which || would
  // replace with -1. The state is read from data once, on mount, so later changes of data don't
  // move the selection.
  const [selected, setSelected] = useState(data?.indexMemberSelected ?? -1)
  // Is undefined for -1 and for an index past the end of the list. Both the look of the button and
  // its onPress depend on this check.
  const member = members[selected]
  // Starts with a space because it is appended directly to the name of an inactive member.
  const formerNote = ` (${t('transactionDetail.deactivated')})`

  return (
    <>
      {members.length === 0 && (
        <Text type="body2" centered style={styles.nobody}>
          {t('profileSharing.inviteRecipient')}
        </Text>
      )}
      <ScrollView style={[panelStyles.list, styles.list]}>
        <RadioGroup label={t('transactionCRUD.selectRecipient')}>
          {members.map(({ userId, userProfileName, userProfileAvatar, state }, index) => (
            <OptionRow
              key={userId ?? index}
              label={`${userProfileName ?? ''}${isInactiveMember(state) ? formerNote : ''}`}
              lines={3}
              isChecked={index === selected}
              onPress={() => setSelected(index)}
            >
              <MemberAvatar uri={userProfileAvatar} size={PICTURE_SIZE} />
            </OptionRow>
          ))}
        </RadioGroup>
      </ScrollView>
      <View style={panelStyles.footer}>
        <Button
          type={member ? 'default' : 'disabled'}
          label={t('filter.apply')}
          onPress={() => member && hide({ ...member, indexMemberSelected: selected })}
        />
      </View>
    </>
  )
}

const PICTURE_SIZE = SPACING.SPACING_32

const styles = StyleSheet.create({
  list: { maxHeight: SCALEHEIGHT(60) },
  nobody: { padding: SPACING.SPACING_16 },
})
