import type { RiveTwinFile, TwinPart } from '@/platform/rive-twin/RiveTwin.types'
import { createSportsbook } from '../sports'
import { figure, font } from './parts'

const splashTexts = {
  en: ['Splash quiz', 'Three questions, one treasure', 'Dive in'],
  nl: ['Splashquiz', 'Drie vragen, één schat', 'Duik erin'],
  es: ['Splash quiz', 'Tres preguntas, un tesoro', 'Sumérgete'],
} as const
type Language = keyof typeof splashTexts

const water = 'radial-gradient(120% 160% at 15% 0, #3fd0d6, #0f7fb8 45%, #0b3a7a)'
const float = (by: string, durationMs: number): TwinPart['motion'] => ({
  frames: [{ translate: `0 -${by}` }, { translate: `0 ${by}` }, { translate: `0 -${by}` }],
  durationMs,
})
const bubble = (left: string, size: string, durationMs: number): TwinPart => ({
  style: {
    position: 'absolute',
    left,
    bottom: `-${size}`,
    width: size,
    height: size,
    borderRadius: '50%',
    background: 'radial-gradient(circle at 30% 30%, #fffc, #fff2 40%, #fff3)',
  },
  motion: {
    frames: [
      { translate: '0 0', opacity: 0.7 },
      { translate: '0 -130cqh', opacity: 0 },
    ],
    durationMs,
  },
})

/** The way to the quiz: a band on phones, a poster on tablets. */
function drawSplash(language: Language, isBand: boolean): RiveTwinFile {
  const [title, line, action] = splashTexts[language]
  const unit = isBand ? 'cqh' : 'cqw'
  const size = (band: number, poster: number) => `${isBand ? band : poster}${unit}`
  return {
    look: {
      style: {
        width: '100%',
        height: '100%',
        display: 'flex',
        flexDirection: isBand ? 'row' : 'column',
        alignItems: 'center',
        justifyContent: 'center',
        gap: size(16, 3),
        padding: isBand ? '0 3cqw' : '6cqw',
        background: water,
        color: '#fff',
        fontFamily: font,
      },
      parts: [
        bubble('22%', size(14, 4), 5200),
        bubble('58%', size(9, 3), 7000),
        bubble('84%', size(18, 6), 6100),
        {
          picture: figure('octopus'),
          style: { width: size(88, 46), height: size(88, 46), flexShrink: 0, filter: 'drop-shadow(0 2px 4px #0006)' },
          motion: float(size(3, 1.5), 3600),
        },
        {
          style: { flex: isBand ? 1 : undefined, textAlign: isBand ? 'left' : 'center', whiteSpace: 'nowrap' },
          parts: [
            { text: title, style: { fontSize: size(32, 9), fontWeight: 700, lineHeight: 1.15 } },
            { text: line, style: { fontSize: size(20, 4), fontWeight: 500, lineHeight: 1.3, opacity: 0.9 } },
          ],
        },
        {
          text: action,
          style: {
            padding: isBand ? '12cqh 24cqh' : '2cqw 6cqw',
            borderRadius: 100,
            fontSize: size(22, 4),
            fontWeight: 700,
            whiteSpace: 'nowrap',
            color: '#0b3a7a',
            background: '#fff',
          },
        },
      ],
    },
  }
}

/** A match whose odds the app fills in; without odds the sides stand alone. */
function drawMatch(eventId: number, colors: [string, string]): RiveTwinFile {
  const { events, competitors, champs } = createSportsbook()
  const { competitorIds, champId } = events.find(({ id }) => id === eventId)!
  const [home, away] = competitorIds.map(id => competitors.find(side => side.id === id)!.name)
  return {
    stateMachine: 'State Machine 1',
    viewModel: { strings: { textOldOdd: '', textNewOdd: '' } },
    look: {
      style: {
        width: '100%',
        height: '100%',
        padding: '5cqw',
        display: 'flex',
        flexDirection: 'column',
        justifyContent: 'space-between',
        textAlign: 'left',
        color: '#fff',
        fontFamily: font,
        background: `linear-gradient(115deg, ${colors[0]}, ${colors[1]})`,
      },
      parts: [
        {
          picture: figure('ball'),
          style: {
            position: 'absolute',
            right: '-4cqw',
            top: '-14cqh',
            width: '48cqw',
            height: '48cqw',
            opacity: 0.28,
          },
          motion: { frames: [{ rotate: '0deg' }, { rotate: '360deg' }], durationMs: 40_000 },
        },
        {
          parts: [
            {
              text: champs.find(({ id }) => id === champId)!.name,
              style: { fontSize: '3.6cqw', fontWeight: 600, opacity: 0.8 },
            },
            {
              text: `${home}\n${away}`,
              style: { fontSize: '6cqw', fontWeight: 700, lineHeight: 1.15, whiteSpace: 'pre' },
            },
          ],
        },
        {
          when: 'textNewOdd',
          style: { display: 'flex', alignItems: 'center', gap: '3cqw' },
          parts: [
            { text: `${home}`, style: { fontSize: '4cqw', fontWeight: 600, opacity: 0.9 } },
            { text: '{textOldOdd}', style: { fontSize: '4.6cqw', textDecoration: 'line-through', opacity: 0.75 } },
            {
              text: '{textNewOdd}',
              style: {
                padding: '1cqw 3.5cqw',
                borderRadius: 100,
                fontSize: '5.4cqw',
                fontWeight: 700,
                color: '#3a2200',
                background: 'linear-gradient(#ffe9a3, #f7b733)',
              },
              motion: { frames: [{ scale: 1 }, { scale: 1.06 }, { scale: 1 }], durationMs: 1800 },
            },
          ],
        },
      ],
    },
  }
}

const languages = Object.keys(splashTexts) as Language[]

/** The animated banners among the rows of the lobby. */
export const lobbyAnimations: Record<string, RiveTwinFile> = {
  ...Object.fromEntries(
    languages.flatMap(language => [
      [`lobby/splash-band-${language}`, drawSplash(language, true)],
      [`lobby/splash-poster-${language}`, drawSplash(language, false)],
    ]),
  ),
  'lobby/match-7001': drawMatch(7001, ['#0d5c3a', '#0a2f45']),
  'lobby/match-7002': drawMatch(7002, ['#7a1f3d', '#2c1346']),
  'lobby/match-7007': drawMatch(7007, ['#1f4f8f', '#12203f']),
}
