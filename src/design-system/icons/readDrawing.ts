import { drawings } from './drawings'

const SHAPE = /^(#[0-9a-f]+)?(?:~([\d.]+))?(.+)$/

/** The shapes of a drawing; none for a name that the registry does not know. */
export function readDrawing(source: string) {
  const drawing = Object.hasOwn(drawings, source) ? drawings[source as keyof typeof drawings] : ''
  const [shapes = '', width = '256'] = drawing.split(';').reverse()
  return {
    viewBox: `0 0 ${width} 256`,
    shapes: shapes.split('|').flatMap(shape => {
      const [, color, lineWidth, path] = SHAPE.exec(shape) ?? []
      return path ? [{ key: shape, color, lineWidth, path }] : []
    }),
  }
}
