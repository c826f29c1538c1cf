import type { Random } from './seeded'

/** From the top of the sky to the horizon, then from the farthest land to the nearest. */
export type Light = { sky: [top: string, middle: string, horizon: string]; land: [far: string, near: string] }

export const lights = {
  dusk: { sky: ['#22085c', '#a428b4', '#ff7f8f'], land: ['#8f2aa8', '#1c0542'] },
  lagoon: { sky: ['#023272', '#0a9cdb', '#62f2e2'], land: ['#0f86c0', '#021f4a'] },
  ember: { sky: ['#3c0414', '#d6241e', '#ffa030'], land: ['#b8241c', '#2a030c'] },
  forest: { sky: ['#023a30', '#0aa268', '#8df59a'], land: ['#0d8a58', '#022620'] },
  indigo: { sky: ['#12085c', '#4c38ea', '#a98cff'], land: ['#4230c8', '#0c0540'] },
  midnight: { sky: ['#040f44', '#1058d2', '#54b8ff'], land: ['#1250b4', '#030b30'] },
  neon: { sky: ['#260362', '#9c12de', '#ff52d2'], land: ['#7c10c0', '#180240'] },
  sand: { sky: ['#7a2405', '#f28c14', '#ffdc52'], land: ['#dc7a10', '#4c1404'] },
  rose: { sky: ['#7a0a62', '#f23c9c', '#ffb4cc'], land: ['#d42e8c', '#4a0640'] },
  frost: { sky: ['#0a2c88', '#2e98ea', '#b4f2ff'], land: ['#3c9ce4', '#0a2058'] },
} satisfies Record<string, Light>
export type LightName = keyof typeof lights

export type Frame = {
  width: number
  height: number
  /** Where the light comes from, and the middle of the picture's subject. */
  x: number
  y: number
}
export type Place = Light & Frame & { random: Random }

export const round = (value: number) => Math.round(value * 10) / 10
export const blend = (from: string, to: string, share: number) =>
  `#${[1, 3, 5]
    .map(at => {
      const [start, end] = [from, to].map(color => parseInt(color.slice(at, at + 2), 16)) as [number, number]
      return Math.round(start + (end - start) * share)
        .toString(16)
        .padStart(2, '0')
    })
    .join('')}`
export const many = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('')

/** A line of land from edge to edge, filled down to the foot of the picture. */
export function ridge(
  { width, height, random }: Place,
  { at, rise, step, isSmooth }: { at: number; rise: number; step: number; isSmooth?: boolean },
  fill: string,
) {
  const points: [number, number][] = []
  for (let x = -step, isHigh = random() > 0.5; x <= width + 2 * step; x += step * random(0.7, 1.3), isHigh = !isHigh)
    points.push([round(x), round(height * at - (isHigh ? random(0.6, 1) : random(0, 0.35)) * rise)])
  const line = points
    .map(([x, y], index) => {
      const [lastX, lastY] = points[index - 1] ?? [x, y]
      const middle = round((x + lastX) / 2)
      return isSmooth && index ? `C${middle} ${lastY} ${middle} ${y} ${x} ${y}` : `${index ? 'L' : 'M'}${x} ${y}`
    })
    .join('')
  return `<path fill="${fill}" d="${line}V${height}H${-step}Z"/>`
}

/** Layers of land that grow darker towards the viewer, with mist between them. */
export const range = (
  place: Place,
  {
    from,
    to,
    rise,
    step,
    count = 4,
    isSmooth,
  }: { from: number; to: number; rise: number; step: number; count?: number; isSmooth?: boolean },
) =>
  many(count, index => {
    const share = index / (count - 1)
    const color = blend(place.land[0], place.land[1], share ** 0.8)
    const at = from + (to - from) * share
    return (
      ridge(place, { at, rise: rise * (0.7 + share * 0.3), step: step * (0.8 + share * 0.5), isSmooth }, color) +
      (share < 1 ? mist(place, at) : '')
    )
  })
export const mist = ({ width, height }: Place, at: number) =>
  `<rect y="${round(height * at - height * 0.06)}" width="${width}" height="${round(height * 0.16)}" fill="url(#mist)"/>`

export const glow = ({ x, y }: Place, radius: number, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="url(#glow)" fill-opacity="${opacity}"/>`
export const disc = ({ x, y, sky }: Place, radius: number) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${blend(sky[2], '#ffffff', 0.55)}" fill-opacity=".9"/>`
export const stars = ({ width, height, random }: Place, count: number) =>
  `<g fill="#fff">${many(count, () => `<circle cx="${round(random(0, width))}" cy="${round(random(0, height * 0.6))}" r="${round(random(0.6, 2))}" fill-opacity="${round(random(0.3, 1))}"/>`)}</g>`
/** Beams of light from one point, drawn with the fill named ray. */
export const rays = ({ x, y, width, height }: Frame, count = 14, opacity = 0.1) => {
  const reach = width + height
  const half = reach * Math.tan(Math.PI / count / 2)
  return `<g fill="url(#ray)" fill-opacity="${opacity * 2}">${many(count, index => `<path d="M${x} ${y}l${round(-half)} ${-reach}h${round(2 * half)}Z" transform="rotate(${(360 / count) * index} ${x} ${y})"/>`)}</g>`
}
/** Points of light out of focus. */
export const bokeh = (
  { width, height, random, sky }: Place,
  count: number,
  [from, to]: [number, number],
  color = sky[2],
) =>
  `<g fill="${color}">${many(count, () => `<circle cx="${round(random(0, width))}" cy="${round(height * random(from, to))}" r="${round(random(2, 5) ** 1.9)}" fill-opacity="${round(random(0.1, 0.4))}"/>`)}</g>`
export const sparks = (
  { width, height, random }: Pick<Place, 'width' | 'height' | 'random'>,
  count: number,
  color = '#fff',
) =>
  `<g fill="${color}">${many(count, () => `<path d="M0-9Q1-1 9 0 1 1 0 9-1 1-9 0-1-1 0-9Z" transform="translate(${round(random(0, width))} ${round(random(0, height * 0.75))}) scale(${round(random(0.4, 1.4))})" fill-opacity="${round(random(0.5, 1))}"/>`)}</g>`
