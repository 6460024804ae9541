import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants'
import type { ChangedTag } from './whatChanged'

const COLOR_OF = {
  unChanged: COLORS.NEUTRAL100,
  added: COLORS.SUCCESS50,
  removed: COLORS.DANGER50,
}

/** All tags that there are now, and behind them those that were taken. */
export const ChangedTags = ({ tags }: { tags: readonly ChangedTag[] }) =>
  tags.map(({ name, state }) => (
    <Text key={name} type="body3" color={COLOR_OF[state]}>
      {'   •   '}
      <Text type="body3" color={COLOR_OF[state]} lineThrough={state === 'removed'}>
        {name}
      </Text>
    </Text>
  ))
