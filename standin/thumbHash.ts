import { lights } from './pictures/landscape'
import { getMotif } from './pictures/motifs'

type Color = [red: number, green: number, blue: number]

const toColor = (color: string) => [1, 3, 5].map(at => parseInt(color.slice(at, at + 2), 16)) as Color
const skies = Object.values(lights).map(({ sky, land }) => [toColor(sky[1]), toColor(land[0])] as const)

/** Lightness, yellow against blue, red against green. */
const toChannels = ([red, green, blue]: Color) =>
  [(red + green + blue) / 3, (red + green) / 2 - blue, red - green].map(value => value / 255) as Color

const COLUMNS = 5
const CHANNELS = [
  { details: 22, firstRow: 4 },
  { details: 5, firstRow: 2 },
  { details: 5, firstRow: 2 },
]

/** The ThumbHash of one of the skies that pictures have: a preview while they load. */
export function thumbHash(seed: number) {
  const [top, bottom] = skies[seed % skies.length]!.map(toChannels) as [Color, Color]
  const [light, yellow, red] = top.map((value, channel) => (value + bottom[channel]!) / 2) as Color
  const slopes = top.map((value, channel) => (value - bottom[channel]!) / 4)
  const scale = (channel: number, steps: number, unit = 1) =>
    Math.min(steps, Math.round((Math.abs(slopes[channel]!) / unit) * steps))

  const average = Math.round(light * 63) | (Math.round((yellow + 1) * 31.5) << 6) | (Math.round((red + 1) * 31.5) << 12)
  const head = average | (scale(0, 31) << 18)
  const scales = COLUMNS | (scale(1, 63, 1.25) << 3) | (scale(2, 63, 1.25) << 9)
  // Half bytes: 15 and 0 are the ends of a channel's scale, 7 and 8 lie around its middle.
  const halves = CHANNELS.flatMap(({ details, firstRow }, channel) =>
    Array.from({ length: details }, (_, index) =>
      index === firstRow ? (slopes[channel]! > 0 ? 15 : 0) : 7 + (index % 2),
    ),
  )
  return Buffer.from([
    head & 255,
    (head >> 8) & 255,
    head >> 16,
    scales & 255,
    scales >> 8,
    ...Array.from({ length: halves.length / 2 }, (_, index) => halves[index * 2]! | (halves[index * 2 + 1]! << 4)),
  ]).toString('base64')
}

/** The preview of a picture that is drawn from this name. */
export const previewOf = (name: string) => thumbHash(Object.keys(lights).indexOf(getMotif(name).light))
