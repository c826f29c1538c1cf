import { Path, Svg } from 'react-native-svg'
import { useUnistyles } from 'react-native-unistyles'
import { IconSource } from '@/design-system/icons'
import { readDrawing } from '@/design-system/icons/readDrawing'

const SIZE = 12
const LEVELS = [1, 2, 3, 4, 5]
export const MAX_LEVEL = LEVELS.length

/** The width and height of the drawing of a star. */
const SIDE = 256
const star = readDrawing(IconSource.StarFilled).shapes[0]?.path

/** Five stars, the first ones lit. They are one drawing, as long lists are full of them. */
export function Stars({ level }: { level: number }) {
  const { surface, text } = useUnistyles().theme.color
  return (
    <Svg width={SIZE * MAX_LEVEL} height={SIZE} viewBox={`0 0 ${SIDE * MAX_LEVEL} ${SIDE}`}>
      {LEVELS.map((each, index) => (
        <Path
          key={each}
          d={star}
          transform={`translate(${SIDE * index} 0)`}
          fill={each <= level ? text.action['active-default'] : surface.action.disabled}
        />
      ))}
    </Svg>
  )
}
