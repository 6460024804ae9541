/*
 * Writes a caption followed by the names of a transaction's members as one text, and crosses out
 * members according to their state in the selected profile.
 */
import { Text, type TextProps } from '@/components/Text/Text'
import { hasTakenPart, isOutOfProfile } from '@/core/constants/memberStates'
import { useAppSelector } from '@/core/store/hooks'
import { getGroupMembers } from '@/core/store/selectors/accountProfile'
import type { TransactionMember } from '@/core/types/transaction'

interface PartiesProps extends TextProps {
  caption: string
  members: readonly (TransactionMember | null | undefined)[]
}

/** Who is at the other end of a group's transaction. Those who have left the group are struck out. */
export function Parties({ caption, members, ...text }: PartiesProps) {
  const profileMembers = useAppSelector(getGroupMembers)
  // The state comes from the profile, not from the transaction. Both conditions must hold: a
  // member who is out of the profile but has not taken part is not crossed out.
  const hasLeft = (id?: string) => {
    const state = profileMembers.find(({ userId }) => userId === id)?.state
    return isOutOfProfile(state) && hasTakenPart(state)
  }

  // The first name follows a space and later ones a comma, as in "caption An, Binh". The outer
  // props are repeated on each name, so it looks like the caption.
  return (
    <Text {...text}>
      {caption}
      {members.map((member, index) => [
        index > 0 ? ', ' : ' ',
        <Text key="name" {...text} lineThrough={hasLeft(member?.memberId)}>
          {member?.userProfileName}
        </Text>,
      ])}
    </Text>
  )
}
