/*
 * Builds four groups of member chips from the store and reports each change under its own field of
 * the filter options. The filter stores members as objects with an id and a name, while the chips
 * work with plain keys, so MemberGroup converts in both directions. The current user comes first
 * in the paid groups and is left out of the two transfer groups.
 */
import { MemberAvatar } from '@/components/Avatar/MemberAvatar'
import { SPACING } from '@/core/constants'
import { hasEverJoined, isInactiveMember } from '@/core/constants/memberStates'
import { useAppSelector } from '@/core/store/hooks'
import { getNamedMembers } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { useTranslate } from '@/core/translation/useTranslate'
import type { SharedMember } from '@/core/types/accountProfile'
import type { FilterMember } from '@/core/types/transaction'
import type { FilterSectionProps } from './CategoryFilterOptions'
import { FilterOptionGroup } from './FilterOptionGroup'

/** The filter options for group members: who paid, for whom, and who sent or received money. */
export function MemberFilterOptions({ options, onChange }: FilterSectionProps) {
  const { t } = useTranslate()
  const userId = useAppSelector(getUserInfo)?._id
  // Keeps members who have left, since they can still be worth filtering by, but drops those who
  // never joined, such as pending ones.
  const members = useAppSelector(getNamedMembers).filter(({ state }) => hasEverJoined(state))
  // A list rather than a single member, so that it spreads to nothing when the user is not among
  // the members. The note is kept apart from the name, so it shows in the label but is not saved
  // in the filter.
  const you = members
    .filter((member) => member.userId === userId)
    .map((member) => ({ ...member, note: ` (${t('filter.you')})` }))
  const others = members.filter((member) => member.userId !== userId)

  return (
    <>
      <MemberGroup
        title={t('filter.paidBy')}
        members={[...you, ...others]}
        selected={options.paidBy}
        onChange={(paidBy) => onChange({ paidBy })}
      />
      <MemberGroup
        title={t('filter.paidFor')}
        members={[...you, ...others]}
        selected={options.paidFor}
        onChange={(paidFor) => onChange({ paidFor })}
      />
      <MemberGroup
        title={t('filter.sentTo')}
        members={others}
        selected={options.sentTo}
        onChange={(sentTo) => onChange({ sentTo })}
      />
      <MemberGroup
        title={t('filter.receivedFrom')}
        members={others}
        selected={options.receivedFrom}
        onChange={(receivedFrom) => onChange({ receivedFrom })}
      />
    </>
  )
}

interface MemberGroupProps {
  title: string
  members: readonly (SharedMember & { note?: string })[]
  selected: readonly FilterMember[]
  onChange: (selected: FilterMember[]) => void
}

function MemberGroup({ title, members, selected, onChange }: MemberGroupProps) {
  // The name is empty if no member has this id.
  const createMember = (userId: string): FilterMember => ({
    userId,
    userName: members.find((member) => member.userId === userId)?.userProfileName ?? '',
  })

  // Chips report ids, which become members again here. An entry that was already selected is
  // reused as it is, so its stored name survives even if the member is no longer listed. With An
  // selected, adding Bình keeps An's object and creates only Bình's.
  return (
    <FilterOptionGroup
      hasSelectAll
      title={title}
      options={members.map(({ userId, userProfileName, userProfileAvatar, state, note = '' }) => ({
        key: userId ?? '',
        label: `${userProfileName ?? ''}${note}`,
        lineThrough: isInactiveMember(state),
        picture: <MemberAvatar uri={userProfileAvatar} size={PICTURE_SIZE} />,
      }))}
      selected={selected.map(({ userId }) => userId)}
      onChange={(ids) =>
        onChange(ids.map((id) => selected.find(({ userId }) => userId === id) ?? createMember(id)))
      }
    />
  )
}

/**
 * Read only when MemberGroup renders, after the module has loaded, so it can be declared below the
 * function.
 */
const PICTURE_SIZE = SPACING.SPACING_20
