import { Defs, Line, Pattern } from 'react-native-svg'
import { normalize } from '@/core/constants/deviceScale'

interface StripesProps {
  id: string
  color: string
}

const DISTANCE = normalize(6)

/** A filling of slanting lines. Incomes are told from expenses by it, whatever colours somebody sees. */
export const Stripes = ({ id, color }: StripesProps) => (
  <Defs>
    <Pattern
      id={id}
      width={DISTANCE}
      height={DISTANCE}
      patternUnits="userSpaceOnUse"
      patternTransform="rotate(45)"
    >
      <Line y2={DISTANCE} stroke={color} strokeWidth={DISTANCE / 2} />
    </Pattern>
  </Defs>
)
