import { blend, lights, rays, round, sparks, type Frame, type LightName, type Place } from './landscape'
import { type SceneName, scenes } from './scenes'
import { createRandom } from './seeded'

const ramp = (
  id: string,
  stops: [offset: number, color: string, opacity?: number][],
  kind = 'linearGradient x2="0" y2="1"',
) =>
  `<${kind} id="${id}">${stops.map(([offset, color, opacity = 1]) => `<stop offset="${offset}" stop-color="${color}" stop-opacity="${opacity}"/>`).join('')}</${kind.split(' ')[0]}>`

const rayFill = ({ x, y, width, height }: Frame, color = '#fff') =>
  `<radialGradient id="ray" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="${round(Math.hypot(width, height) * 0.7)}"><stop stop-color="${color}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>`

export const drawRays = (frame: Frame, count: number, opacity: number) =>
  `<defs>${rayFill(frame)}</defs>${rays(frame, count, opacity)}`
export const drawSparks = (frame: Pick<Frame, 'width' | 'height'>, name: string, count: number) =>
  sparks({ ...frame, random: createRandom(name) }, count)

/** A landscape that fills its picture whatever the shape, lit from behind its subject. */
export function drawScenery(
  { scene, light }: { scene: SceneName; light: LightName },
  { name, ...frame }: Frame & { name: string },
) {
  const place: Place = { ...lights[light], ...frame, random: createRandom(name) }
  const { sky, land, width, height } = place
  const bright = blend(sky[2], '#ffffff', 0.5)
  return `<defs>${ramp('sky', [
    [0, sky[0]],
    [0.45, sky[1]],
    [0.78, sky[2]],
  ])}${ramp('water', [
    [0, blend(sky[1], sky[2], 0.5)],
    [0.4, sky[1]],
    [1, land[1]],
  ])}
${ramp('mist', [
  [0, sky[2], 0],
  [0.5, sky[2], 0.28],
  [1, sky[2], 0],
])}${ramp('beam', [
    [0, bright, 0.4],
    [1, bright, 0],
  ])}
${ramp(
  'glow',
  [
    [0, bright, 0.95],
    [0.3, sky[2], 0.6],
    [1, sky[2], 0],
  ],
  'radialGradient',
)}${ramp(
    'cloud',
    [
      [0, sky[1], 0.9],
      [1, sky[1], 0],
    ],
    'radialGradient',
  )}${ramp(
    'lamp',
    [
      [0, '#ffb84a', 0.7],
      [1, '#ff7a2a', 0],
    ],
    'radialGradient',
  )}
${rayFill(place, bright)}</defs>
<rect width="${width}" height="${height}" fill="url(#sky)"/>${scenes[scene](place)}`
}
