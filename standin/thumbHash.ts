type Color = [red: number, green: number, blue: number]

const skies: [top: Color, bottom: Color][] = [
  [
    [42, 14, 82],
    [255, 138, 92],
  ],
  [
    [1, 42, 74],
    [125, 240, 230],
  ],
  [
    [43, 5, 5],
    [255, 192, 77],
  ],
  [
    [4, 38, 26],
    [211, 245, 122],
  ],
  [
    [12, 10, 62],
    [183, 157, 255],
  ],
  [
    [5, 11, 31],
    [95, 168, 232],
  ],
  [
    [18, 0, 47],
    [255, 63, 208],
  ],
  [
    [58, 29, 0],
    [255, 233, 160],
  ],
]

/** Lightness, yellow against blue, red against green. */
const toChannels = ([red, green, blue]: Color) =>
  [(red + green + blue) / 3, (red + green) / 2 - blue, red - green].map(value => value / 255) as Color

const COLUMNS = 5
const CHANNELS = [
  { details: 22, firstRow: 4 },
  { details: 5, firstRow: 2 },
  { details: 5, firstRow: 2 },
]

/** The ThumbHash of one of eight evening skies: a picture's preview while it loads. */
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
