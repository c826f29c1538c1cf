export type Place = { x: number; y: number }
type Size = { width: number; height: number }

/** How far the button may move from the top right corner of what it floats over. */
export const getBounds = ({ width, height }: Size, buttonSize: number) => ({
  minX: buttonSize - width,
  maxX: 0,
  minY: 0,
  maxY: height - buttonSize,
})

type Bounds = ReturnType<typeof getBounds>

/** The nearest place within the bounds. */
export function holdWithin({ x, y }: Place, { minX, maxX, minY, maxY }: Bounds): Place {
  'worklet'
  return { x: Math.min(Math.max(x, minX), maxX), y: Math.min(Math.max(y, minY), maxY) }
}

export const isWithin = ({ x, y }: Place, { minX, maxX, minY, maxY }: Bounds) =>
  x >= minX && x <= maxX && y >= minY && y <= maxY
