import { Defs, Line, Pattern } from 'react-native-svg'
import { COLORS, normalize } from '@/core/constants'

interface StripePatternProps {
  id: string
}

const STRIPE_DISTANCE = normalize(6)

/** A pattern of diagonal white lines, which marks incomes for colour-blind users. */
export const StripePattern = ({ id }: StripePatternProps) => (
  <Defs>
    <Pattern
      id={id}
      width={STRIPE_DISTANCE}
      height={STRIPE_DISTANCE}
      patternUnits="userSpaceOnUse"
      patternTransform="rotate(45)"
    >
      <Line y2={STRIPE_DISTANCE} stroke={COLORS.NEUTRAL0} strokeWidth={STRIPE_DISTANCE / 2} />
    </Pattern>
  </Defs>
)
