import { animation, box, colors, disc, group, line, polygon, star } from './lottie'
import { reels } from './reels'

const tick = (frame: number, size: number) =>
  line(
    [
      [-0.38 * size, 0],
      [-0.1 * size, 0.28 * size],
      [0.4 * size, -0.28 * size],
    ],
    '#ffffff',
    size * 0.2,
    {
      over: [
        [frame, 0],
        [frame + 18, 100],
      ],
    },
  )

/** A mark that springs up at a frame and leaves before the loop ends. */
const pop = (frame: number, end: number) => ({
  over: [
    [0, [0, 0]],
    [frame, [0, 0]],
    [frame + 14, [116, 116]],
    [frame + 24, [100, 100]],
    [end - 12, [100, 100]],
    [end, [0, 0]],
  ] as [number, number[]][],
})

/** A closed road: a barrier whose two lamps blink in turn. */
function error() {
  const lamp = (x: number, isFirst: boolean) => {
    const [from, to] = isFirst ? [100, 12] : [12, 100]
    const opacity = {
      over: [
        [0, from],
        [60, to],
        [120, from],
      ] as [number, number][],
    }
    return [
      group([disc(0, 0, 46, colors.amber, 30)], { at: [x, 104], opacity }),
      disc(x, 104, 25, '#a86a00'),
      group([disc(0, 0, 25, colors.amber)], { at: [x, 104], opacity }),
    ]
  }
  const board = (y: number) => [
    box(44, y - 6, 312, 74, colors.ink, 16),
    box(50, y, 300, 62, colors.paper, 12),
    ...[0, 1, 2, 3].map(index =>
      polygon(
        [
          [74 + index * 72, y + 62],
          [110 + index * 72, y + 62],
          [134 + index * 72, y],
          [98 + index * 72, y],
        ],
        colors.red,
      ),
    ),
  ]
  const posts = [104, 296].flatMap(x => [
    box(x - 10, 120, 20, 220, colors.slate, 6),
    box(x - 40, 330, 80, 18, colors.ink, 9),
  ])
  return animation(120, [{ parts: [...posts, ...board(152), ...board(238), ...lamp(104, true), ...lamp(296, false)] }])
}

/** A form whose three choices are ticked one after the other. */
function needsConsents() {
  const rows = [0, 1, 2].flatMap(index => {
    const y = 154 + index * 62
    const frame = 24 + index * 32
    return [
      box(112, y - 18, 36, 36, '#d5deee', 9),
      group([box(-18, -18, 36, 36, colors.green, 9), tick(frame + 8, 30)], { at: [130, y], scale: pop(frame, 200) }),
      box(168, y - 13, 116, 10, colors.slate, 5),
      box(168, y + 5, 78, 10, '#c3cede', 5),
    ]
  })
  const sheet = [
    box(82, 44, 236, 320, colors.ink, 24, 22),
    box(73, 33, 242, 326, '#c3cede', 26),
    box(76, 36, 236, 320, colors.paper, 24),
    box(76, 36, 236, 66, colors.blue, 24),
    box(76, 74, 236, 28, colors.blue),
    box(104, 62, 120, 14, '#ffffff', 7),
  ]
  return animation(200, [{ parts: [...sheet, ...rows] }])
}

/** A coin before turning rays, under falling paper. */
function jackpotWon() {
  const length = 180
  const wedge = polygon(
    [
      [0, 0],
      [-26, -190],
      [26, -190],
    ],
    colors.gold,
    34,
  )
  const beams = group(
    Array.from({ length: 12 }, (_, index) => group([wedge], { turn: index * 30 })),
    {
      at: [200, 200],
      turn: {
        over: [
          [0, 0],
          [length, 30],
        ],
        ease: 'even',
      },
    },
  )
  const coin = group(
    [
      disc(0, 7, 88, colors.deepGold),
      disc(0, 0, 88, colors.gold),
      disc(0, 0, 68, '#f3ae1b'),
      polygon(star(5, 54, 25), '#fffbe0'),
    ],
    {
      at: [200, 200],
      scale: {
        over: [
          [0, [100, 100]],
          [45, [110, 110]],
          [90, [100, 100]],
          [135, [110, 110]],
          [length, [100, 100]],
        ],
      },
    },
  )
  const papers = Array.from({ length: 18 }, (_, index) => {
    const x = 16 + ((index * 131) % 370)
    const start = (index * 97) % 440
    const turnaround = Math.round((length * (440 - start)) / 440)
    const color = [colors.red, colors.blue, colors.green, colors.amber][index % 4]!
    const path: [number, number[]][] = [
      [0, [x, start - 20]],
      [turnaround, [x + 14, 420]],
      [turnaround + 1, [x + 14, -20]],
      [length, [x, start - 20]],
    ]
    return group([box(-6, -9, 12, 18, color, 3)], {
      at: { over: path, ease: 'even' },
      turn: {
        over: [
          [0, index * 40],
          [length, index * 40 + 360],
        ],
        ease: 'even',
      },
    })
  })
  return animation(length, [{ parts: [beams, coin, ...papers] }])
}

/** An identity card that is scanned and found good. */
function identityVerification() {
  const card = [
    box(46, 104, 308, 196, colors.ink, 20, 25),
    box(46, 96, 308, 196, '#e3ecf8', 20),
    box(46, 96, 308, 48, colors.blue, 20),
    box(46, 124, 308, 20, colors.blue),
    box(70, 112, 112, 13, '#ffffff', 6),
    box(70, 164, 80, 102, '#a9c3e6', 9),
    disc(110, 200, 19, '#4a658f'),
    box(82, 228, 56, 38, '#4a658f', 18),
    ...[150, 116, 134].map((width, index) => box(172, 170 + index * 26, width, 12, colors.slate, 6)),
  ]
  const beam = group([box(-172, -26, 344, 26, '#39c6ff', 0, 26), box(-172, -3, 344, 6, '#39c6ff', 3)], {
    at: {
      over: [
        [0, [200, 96]],
        [50, [200, 300]],
        [100, [200, 96]],
      ],
    },
    opacity: {
      over: [
        [0, 100],
        [94, 100],
        [102, 0],
        [190, 0],
        [200, 100],
      ],
    },
  })
  const badge = group([disc(0, 0, 50, '#ffffff'), disc(0, 0, 42, colors.green), tick(112, 54)], {
    at: [330, 284],
    scale: pop(102, 196),
  })
  return animation(200, [{ parts: card }, { parts: [beam, badge] }])
}

export const animations = {
  vintaro: reels('gem', '#5412a8', colors.gold),
  brasko: reels('coin', '#a01512', colors.gold),
  clendro: reels('clock', '#0b559a', colors.gold),
  error: error(),
  'needs-consents': needsConsents(),
  'jackpot-won': jackpotWon(),
  'identity-verification': identityVerification(),
}
