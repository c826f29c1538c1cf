import { type CustomPlugin, optimize, type XastElement } from 'svgo'

const inherited = ['fill', 'stroke', 'stroke-width']

/** Hands the looks and the place of a group to each of its elements. */
const ungroup: CustomPlugin = {
  name: 'ungroup',
  fn: () => ({
    element: {
      enter(node) {
        if (node.name !== 'g') return
        for (const child of node.children) {
          if (child.type !== 'element') continue
          for (const name of inherited) if (node.attributes[name]) child.attributes[name] ??= node.attributes[name]
          const transform = [node.attributes.transform, child.attributes.transform].filter(Boolean).join(' ')
          if (transform) child.attributes.transform = transform
        }
      },
    },
  }),
}

/** #rgb or #rrggbb; empty for `currentColor`, which stands for the colour that the icon is drawn in. */
const colorOf = (value = 'currentColor') =>
  value === 'currentColor'
    ? ''
    : ({ red: '#f00' }[value] ?? value.toLowerCase().replace(/^#(.)\1(.)\2(.)\3$/, '#$1$2$3'))

/**
 * A drawing as one line of text: its shapes divided by "|", each a colour (if it has its own),
 * "~" and the width of the line (if it is one) and the path.
 */
export function flatten(svg: string) {
  const shapes: string[] = []
  const collect: CustomPlugin = {
    name: 'collect',
    fn: () => ({
      element: {
        enter({ name, attributes }: XastElement) {
          if (name === 'svg' || name === 'g') return
          if (name !== 'path' || attributes.transform || attributes['fill-rule'])
            throw new Error(`Cannot flatten ${name}`)
          const { d, fill, stroke, 'stroke-width': width } = attributes
          shapes.push(stroke ? `${colorOf(stroke)}~${Number(Number(width).toFixed(1))}${d}` : `${colorOf(fill)}${d}`)
        },
      },
    }),
  }
  optimize(`<svg xmlns="http://www.w3.org/2000/svg">${svg}</svg>`, {
    plugins: [
      ungroup,
      { name: 'convertShapeToPath', params: { convertArcs: true } },
      {
        name: 'convertPathData',
        params: { floatPrecision: 1, applyTransforms: true, applyTransformsStroked: true, forceAbsolutePath: false },
      },
      collect,
    ],
  })
  if (shapes.length === 0 || shapes.some(shape => shape.includes('NaN')))
    throw new Error(`Nothing drawn: ${svg.slice(0, 80)}`)
  return shapes.join('|')
}
