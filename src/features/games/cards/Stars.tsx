import { Path, Svg } from 'react-native-svg'
import { useUnistyles } from 'react-native-unistyles'
import { IconSource } from '@/design-system/icons'
import { readDrawing } from '@/design-system/icons/readDrawing'

export const MAX_STARS = 5
const HEIGHT = 12
/** Of a star in its drawing. */
const SIDE = 256

const star = readDrawing(IconSource.StarFilled).shapes[0]!.path
const draw = (from: number, to: number) =>
  Array.from({ length: to - from }, (_, index) => `M${(from + index) * SIDE} 0${star}`).join('')

/** Five stars, the first ones lit. They are one drawing, as long lists are full of them. */
export function Stars({ level, color }: { level: number; color: string }) {
  const { surface } = useUnistyles().theme.color
  return (
    <Svg width={HEIGHT * MAX_STARS} height={HEIGHT} viewBox={`0 0 ${SIDE * MAX_STARS} ${SIDE}`}>
      <Path d={draw(0, level)} fill={color} />
      <Path d={draw(level, MAX_STARS)} fill={surface.action.disabled} />
    </Svg>
  )
}
