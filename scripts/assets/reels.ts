/*
 * Composes a three-second slot machine out of the `lottie` shapes. Each reel is a strip of symbols
 * that slides down behind its own window, and the windows lie over a frame with blinking lights.
 * First and last frame look alike, so the animation can loop without a jump.
 */
import { animation, box, colors, disc, group, line, polygon, star } from './lottie'

/**
 * Parts run from back to front and stay within 44 points of 0,0, which fits a window 92 wide.
 */
const symbols = {
  gem: [
    polygon(
      [
        [-28, -30],
        [28, -30],
        [44, -8],
        [0, 40],
        [-44, -8],
      ],
      '#22b8f2',
    ),
    polygon(
      [
        [-28, -30],
        [28, -30],
        [18, -8],
        [-18, -8],
      ],
      '#b9f0ff',
    ),
    polygon(
      [
        [-18, -8],
        [18, -8],
        [0, 40],
      ],
      '#6fdcff',
    ),
  ],
  coin: [disc(0, 0, 40, colors.deepGold), disc(0, 0, 33, colors.gold), polygon(star(5, 24, 11), '#fffbe0')],
  clock: [
    disc(0, 0, 40, '#e8eef8'),
    disc(0, 0, 32, colors.ink),
    line(
      [
        [0, -18],
        [0, 0],
        [14, 8],
      ],
      '#ffffff',
      7,
    ),
  ],
  star: [polygon(star(5, 43, 20), colors.amber)],
  seven: [
    polygon(
      [
        [-28, -38],
        [30, -38],
        [30, -22],
        [4, 40],
        [-18, 40],
        [6, -18],
        [-28, -18],
      ],
      colors.red,
    ),
  ],
  clover: [
    disc(-15, -15, 19, colors.green),
    disc(15, -15, 19, colors.green),
    disc(-15, 15, 19, colors.green),
    disc(15, 15, 19, colors.green),
  ],
}

/** Three reels that stop one after the other, each on the jackpot's own symbol. */
export function reels(symbol: keyof typeof symbols, frame: string, rim: string) {
  // Symbols sit 110 apart, each above the one before. The strip moves from 200 to 640, four steps
  // of 110, so the fifth symbol stops where the first began. Both must be the same for the loop to
  // close.
  const order = [symbol, 'seven', 'star', 'clover', symbol] as const
  const windows = [0, 1, 2].map(index => {
    // Windows start at 52, 154 and 256, with gaps of 10.
    const x = 52 + index * 102
    const strip = group(
      order.map((name, place) => group(symbols[name], { at: [0, place * -110] })),
      {
        at: {
          over: [
            [0, [x + 46, 200]],
            [10, [x + 46, 200]],
            [80 + index * 26, [x + 46, 640]],
            [180, [x + 46, 640]],
          ],
          ease: 'settle',
        },
      },
    )
    return {
      parts: [
        box(x, 132, 92, 136, '#ffffff'),
        strip,
        box(x, 132, 92, 18, '#0b1020', 0, 18),
        box(x, 250, 92, 18, '#0b1020', 0, 18),
      ],
      window: [x, 132, 92, 136] as [number, number, number, number],
    }
  })
  const lights = Array.from({ length: 9 }, (_, index) => {
    const [from, to] = index % 2 ? [100, 25] : [25, 100]
    // Beats 0 and 6 are both even, so the lights end as bright as they began.
    const opacity = { over: [0, 1, 2, 3, 4, 5, 6].map((beat): [number, number] => [beat * 30, beat % 2 ? to : from]) }
    return [104, 296].map(y => group([disc(0, 0, 6, '#fff3bd')], { at: [48 + index * 38, y], opacity }))
  }).flat()
  return animation(180, [
    { parts: [box(16, 84, 368, 232, rim, 36), box(26, 94, 348, 212, frame, 28), ...lights] },
    ...windows,
  ])
}
