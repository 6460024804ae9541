import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants'
import type { ChangedTag } from './transactionChange'

const TAG_COLORS = {
  unChanged: COLORS.NEUTRAL100,
  added: COLORS.SUCCESS50,
  removed: COLORS.DANGER50,
}

/** Lists the tags of a transaction, followed by the removed tags, which are crossed out. */
export const ChangedTags = ({ tags }: { tags: readonly ChangedTag[] }) =>
  tags.map(({ name, state }) => (
    <Text key={name} type="body3" color={TAG_COLORS[state]}>
      {'   •   '}
      <Text type="body3" color={TAG_COLORS[state]} lineThrough={state === 'removed'}>
        {name}
      </Text>
    </Text>
  ))
