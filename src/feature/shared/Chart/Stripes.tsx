import { Defs, Line, Pattern } from 'react-native-svg'
import { COLORS, normalize } from '@/core/constants'

interface StripesProps {
  id: string
}

const DISTANCE = normalize(6)

/** A filling of slanting white lines, to be laid over a colour. Incomes are told from expenses by it, whatever colours somebody sees. */
export const Stripes = ({ id }: StripesProps) => (
  <Defs>
    <Pattern
      id={id}
      width={DISTANCE}
      height={DISTANCE}
      patternUnits="userSpaceOnUse"
      patternTransform="rotate(45)"
    >
      <Line y2={DISTANCE} stroke={COLORS.NEUTRAL0} strokeWidth={DISTANCE / 2} />
    </Pattern>
  </Defs>
)
