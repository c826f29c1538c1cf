import type { ColorValue } from 'react-native'
import { Path, Svg } from 'react-native-svg'
import type { IconSource } from './IconSource'
import { readDrawing } from './readDrawing'

type IconDrawingProps = { source: IconSource; width: number; height: number; color?: ColorValue }

/** A drawing of the registry. Shapes with a colour of their own keep it; an unknown source leaves its room empty. */
export function IconDrawing({ source, width, height, color }: IconDrawingProps) {
  const { viewBox, shapes } = readDrawing(source)
  return (
    <Svg width={width} height={height} viewBox={viewBox}>
      {shapes.map(({ key, path, color: ink = color, lineWidth }) =>
        lineWidth ? (
          <Path
            key={key}
            d={path}
            fill="none"
            stroke={ink}
            strokeWidth={lineWidth}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        ) : (
          <Path key={key} d={path} fill={ink} />
        ),
      )}
    </Svg>
  )
}
