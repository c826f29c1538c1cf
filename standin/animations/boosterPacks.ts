import type { RiveTwinFile, TwinPart, TwinPress } from '@/platform/rive-twin/RiveTwin.types'
import { type PackDesign, packDesigns } from './packDesigns'
import { button, figure, font, rays, speak } from './parts'

/** The names that a file uses for the parts of a pack. The two kinds of files use different names. */
type Names = {
  say: ReturnType<typeof speak>
  canPlay: string
  result: string
  hasAnswer: string
  canView: string
  open: TwinPress
  view: TwinPress
}

const ranks = ['', 'STANDARD', 'BRONZE', 'SILVER', 'GOLD', 'PLATINUM', 'DIAMOND', 'VIP']

const size = 'min(58cqw, 38cqh)'
const centre = { gridArea: '1 / 1', placeSelf: 'center' }

const drawPack = ({ title, figure: emblem, colors }: PackDesign, { say, hasAnswer }: Names): TwinPart => ({
  style: { ...centre, transition: 'opacity 0.3s, scale 0.4s' },
  states: [{ when: hasAnswer, style: { opacity: 0, scale: 1.5 } }],
  motion: { frames: [{ translate: '0 -1cqh' }, { translate: '0 1cqh' }, { translate: '0 -1cqh' }], durationMs: 4000 },
  parts: [
    {
      when: ['isOpening', `!${hasAnswer}`],
      style: {
        position: 'absolute',
        inset: '-12%',
        borderRadius: '50%',
        background: 'radial-gradient(closest-side, #fffc, #fff0)',
      },
      motion: { frames: [{ opacity: 0.3 }, { opacity: 1 }, { opacity: 0.3 }], durationMs: 700 },
    },
    {
      style: {
        width: size,
        aspectRatio: 0.72,
        borderRadius: '3cqmin',
        overflow: 'hidden',
        display: 'flex',
        flexDirection: 'column',
        alignItems: 'center',
        justifyContent: 'space-evenly',
        background: `linear-gradient(120deg, #fff0 30%, #fff7 45%, #fff0 55%), linear-gradient(160deg, ${colors[0]}, ${colors[2]} 55%, ${colors[1]})`,
        boxShadow: 'inset 0 0 0 2px #fff5, 0 3cqh 6cqh #0009',
      },
      parts: [
        // The welded edge that is torn off.
        {
          style: {
            position: 'absolute',
            inset: '0 0 auto',
            height: '9%',
            background: 'repeating-linear-gradient(90deg, #fff6 0 3px, #0002 3px 6px)',
            borderBottom: '2px dashed #fff9',
          },
        },
        {
          picture: figure(emblem),
          style: { width: '64%', marginTop: '12%', filter: 'drop-shadow(0 1cqh 1.5cqh #0008)' },
        },
        {
          text: say(...title),
          style: {
            fontSize: `calc(${size} * 0.115)`,
            fontWeight: 700,
            textAlign: 'center',
            textShadow: '0 2px 4px #0008',
            padding: '0 8%',
            lineHeight: 1.1,
          },
        },
        {
          when: 'rankIndex>1',
          text: { by: 'rankIndex', of: ranks },
          style: {
            fontSize: `calc(${size} * 0.06)`,
            fontWeight: 700,
            letterSpacing: '0.2em',
            padding: '0.4em 1em',
            borderRadius: '1em',
            background: '#0005',
          },
        },
      ],
    },
  ],
})

const drawPrize = ({ colors, prizes }: PackDesign, { say, result, hasAnswer }: Names): TwinPart => ({
  style: {
    ...centre,
    width: size,
    aspectRatio: 0.72,
    borderRadius: '3cqmin',
    display: 'flex',
    flexDirection: 'column',
    alignItems: 'center',
    justifyContent: 'center',
    gap: '6%',
    padding: '8%',
    color: '#241a3a',
    background: `radial-gradient(circle at 50% 38%, #fff, #fff3d0 60%, ${colors[0]})`,
    boxShadow: 'inset 0 0 0 0.8cqmin #f7b733, 0 3cqh 6cqh #0009',
    transform: 'perspective(1200px) rotateY(180deg) scale(0.6)',
    backfaceVisibility: 'hidden',
    opacity: 0,
    transition: 'transform 0.9s cubic-bezier(0.2, 1.4, 0.4, 1), opacity 0.2s 0.2s',
  },
  states: [{ when: hasAnswer, style: { transform: 'perspective(1200px) rotateY(0deg) scale(1)', opacity: 1 } }],
  parts: [
    {
      when: hasAnswer,
      text: say('You won', 'Vous gagnez', 'Je wint'),
      style: { fontSize: `calc(${size} * 0.08)`, fontWeight: 600, opacity: 0.7 },
    },
    ...prizes.map((prize, index) => ({
      when: [hasAnswer, `${result}=${index}`],
      picture: figure(prize.figure),
      style: { width: '70%' },
    })),
    { when: [hasAnswer, `${result}=-1`], picture: figure('chest'), style: { width: '70%' } },
    {
      when: hasAnswer,
      text: {
        by: result,
        of: prizes.map(({ name }) => say(...name)),
        else: say('a surprise', 'une surprise', 'een verrassing'),
      },
      style: { fontSize: `calc(${size} * 0.12)`, fontWeight: 700, textAlign: 'center', lineHeight: 1.1 },
    },
  ],
})

/** Paper flying away from the opened pack. */
const drawConfetti = ({ hasAnswer }: Names): TwinPart[] =>
  Array.from({ length: 26 }, (_, index) => {
    const angle = index * 2.4
    const way = 24 + ((index * 7) % 24)
    const to = `${Math.round(Math.cos(angle) * way)}cqw ${Math.round(Math.sin(angle) * way - 8)}cqh`
    return {
      when: hasAnswer,
      style: {
        ...centre,
        width: '1.6cqmin',
        height: '2.6cqmin',
        background: ['#ffe066', '#ff6b8b', '#6be3ff', '#9dff8a'][index % 4],
      },
      motion: {
        frames: [
          { translate: '0 0', rotate: '0deg', opacity: 1 },
          { translate: to, rotate: `${200 + index * 40}deg`, opacity: 1, offset: 0.6 },
          { translate: to, rotate: `${300 + index * 40}deg`, opacity: 0 },
        ],
        durationMs: 1800,
        isOnce: true,
      },
    }
  })

const drawFoot = ({ prizes }: PackDesign, { say, canPlay, hasAnswer, canView, open, view }: Names): TwinPart => ({
  style: {
    height: 112,
    display: 'flex',
    flexDirection: 'column',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 16,
  },
  parts: [
    {
      when: `!${hasAnswer}`,
      style: { display: 'flex', gap: 8 },
      parts: prizes.map(prize => ({
        picture: figure(prize.figure),
        style: { width: 40, height: 40, padding: 6, borderRadius: 12, background: '#0004' },
      })),
    },
    button(
      say('Open', 'Ouvrir', 'Openen'),
      { set: { isOpening: true }, ...open },
      { when: [canPlay, '!isOpening', `!${hasAnswer}`], style: { minWidth: 160 } },
    ),
    {
      when: ['isOpening', `!${hasAnswer}`],
      text: say('Opening…', 'Ouverture…', 'Even geduld…'),
      style: { lineHeight: '44px', fontWeight: 600 },
    },
    button(say('View prize', 'Voir le prix', 'Bekijk prijs'), view, {
      when: [hasAnswer, canView],
      style: { minWidth: 160 },
    }),
  ],
})

const draw = (design: PackDesign, names: Names): TwinPart => ({
  style: {
    height: '100%',
    overflow: 'hidden',
    display: 'flex',
    flexDirection: 'column',
    padding: '40px 16px 48px',
    color: '#fff',
    fontFamily: font,
    background: `radial-gradient(circle at 50% 40%, ${design.colors[0]}, ${design.colors[1]} 75%)`,
  },
  parts: [
    rays(),
    {
      style: { flex: 1, display: 'grid', minHeight: 0 },
      parts: [drawPack(design, names), drawPrize(design, names), ...drawConfetti(names)],
    },
    drawFoot(design, names),
  ],
})

/** A pack whose file has a view model. */
const createBoundPack = (design: PackDesign): RiveTwinFile => ({
  artboard: 'parentArtboard',
  stateMachine: 'StateMachine',
  viewModel: {
    enums: { language: ['EN', 'FR', 'NL'] },
    numbers: { rankIndex: 0, resultIndex: -1 },
    booleans: { canPlay: false, serverResponded: false, canViewPrize: false, isOpening: false },
    triggers: ['playClicked', 'startPlay', 'viewPrizeClicked'],
  },
  reactions: { startPlay: { isOpening: true } },
  look: draw(design, {
    say: speak('language'),
    canPlay: 'canPlay',
    result: 'resultIndex',
    hasAnswer: 'serverResponded',
    canView: 'canViewPrize',
    open: { fire: 'playClicked' },
    view: { fire: 'viewPrizeClicked' },
  }),
})

/** A pack whose file has inputs and events. */
const createClassicPack = (design: PackDesign): RiveTwinFile => ({
  stateMachine: 'StateMachine',
  nestedArtboard: 'ChildArtboard',
  inputs: {
    numbers: { langIndex: 0, ResultIndex: -1 },
    booleans: { AllowedToPlay: false, ReceivedServerResponse: false, redirectAvailable: false, isOpening: false },
    triggers: ['StartPlay'],
  },
  reactions: { StartPlay: { isOpening: true } },
  look: draw(design, {
    say: speak('langIndex'),
    canPlay: 'AllowedToPlay',
    result: 'ResultIndex',
    hasAnswer: 'ReceivedServerResponse',
    canView: 'redirectAvailable',
    open: { event: { name: 'ParentSpinClick' } },
    view: { event: { name: 'ParentRedirectClick' } },
  }),
})

export const boosterPackAnimations: Record<string, RiveTwinFile> = Object.fromEntries(
  Object.entries(packDesigns).flatMap(([name, design]) => [
    [`packs/${name}`, createBoundPack(design)],
    [`packs/${name}-classic`, createClassicPack(design)],
  ]),
)
