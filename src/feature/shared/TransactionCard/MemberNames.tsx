import { Text, type TextProps } from '@/components/Text/Text'
import { hasEverJoined, isInactiveMember } from '@/core/constants/memberStates'
import { useAppSelector } from '@/core/store/hooks'
import { getGroupMembers } from '@/core/store/selectors/accountProfile'
import type { TransactionMember } from '@/core/types/transaction'

interface MemberNamesProps extends TextProps {
  caption: string
  members: readonly (TransactionMember | null | undefined)[]
}

/** The names of the other members in a group's transaction. Former members are crossed out. */
export function MemberNames({ caption, members, ...text }: MemberNamesProps) {
  const profileMembers = useAppSelector(getGroupMembers)
  const hasLeft = (id?: string) => {
    const state = profileMembers.find(({ userId }) => userId === id)?.state
    return isInactiveMember(state) && hasEverJoined(state)
  }

  return (
    <Text {...text}>
      {caption}
      {members.map((member, index) => [
        index > 0 ? ', ' : ' ',
        // Remove the line limit. With it, each name would start on a new line in a browser.
        <Text
          key="name"
          {...text}
          numberOfLines={undefined}
          lineThrough={hasLeft(member?.memberId)}
        >
          {member?.userProfileName}
        </Text>,
      ])}
    </Text>
  )
}
