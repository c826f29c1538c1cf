import type { RiveTwinFile, TwinPart } from '@/platform/rive-twin/RiveTwin.types'
import { button, figure, font, rays } from './parts'

type Design = { figure: string; light: string; dark: string }

/** By the names that editors give the jackpots of a board. */
const designs: Record<string, Design> = {
  Brasko: { figure: 'chest', light: '#ff6a4d', dark: '#8d0f16' },
  Vintaro: { figure: 'diamond', light: '#b46bff', dark: '#41148c' },
  Clendro: { figure: 'bomb', light: '#48b7ff', dark: '#0b3a86' },
  Fuskalo: { figure: 'ball', light: '#4fd783', dark: '#0d5a35' },
}
const places = [1, 2, 3, 4, 5]

/** `size` converts points of a drawing with the usual width to a length that grows with the board. */
type Layout = { ratio: number; columns: number; size: (points: number) => string }
const mobile: Layout = { ratio: 447 / 329, columns: 2, size: points => `${points / 3.58}cqw` }
const desktop: Layout = { ratio: 1923 / 428, columns: 4, size: points => `${points / 1.9}cqh` }

const oneLine = { whiteSpace: 'nowrap', overflow: 'hidden', textOverflow: 'ellipsis' } as const
const ground = ({ light, dark }: Design) => `radial-gradient(circle at 50% 0%, ${light}, ${dark} 85%)`

const drawJackpot = (type: string, design: Design, { size }: Layout): TwinPart => {
  const name = type.toLowerCase()
  return {
    press: { set: { [`show${type}`]: true } },
    style: {
      display: 'flex',
      flexDirection: 'column',
      alignItems: 'center',
      justifyContent: 'center',
      gap: size(3),
      minWidth: 0,
      overflow: 'hidden',
      borderRadius: size(12),
      background: ground(design),
      boxShadow: `inset 0 0 0 ${size(1)} #fff4`,
    },
    parts: [
      {
        picture: figure(design.figure),
        style: { height: size(46), width: size(60), filter: `drop-shadow(0 ${size(3)} ${size(4)} #0007)` },
        motion: { frames: [{ translate: '0 -3%' }, { translate: '0 3%' }, { translate: '0 -3%' }], durationMs: 3600 },
      },
      { text: `{${name}InfoTitleText}`, style: { fontSize: size(12), fontWeight: 700, opacity: 0.9 } },
      {
        text: `{${name}MainAmount}`,
        style: {
          padding: `0 ${size(10)}`,
          borderRadius: size(8),
          border: `${size(1)} solid #ffa800`,
          background: '#030312b3',
          fontSize: size(18),
          lineHeight: 1.5,
          fontWeight: 700,
          fontVariantNumeric: 'tabular-nums',
        },
      },
      {
        text: `{${name}MainText}`,
        style: { ...oneLine, maxWidth: '94%', fontSize: size(10), fontVariantNumeric: 'tabular-nums' },
      },
    ],
  }
}

const drawWinner = (name: string, place: number, { size }: Layout): TwinPart => ({
  when: `${name}WinnerName${place}`,
  style: {
    display: 'grid',
    gridTemplateColumns: `${size(12)} 7fr 6fr 7fr 6fr`,
    alignItems: 'center',
    gap: size(6),
    borderTop: place > 1 ? `${size(0.5)} solid #fff5` : undefined,
    lineHeight: size(23),
    fontSize: size(11),
  },
  parts: [
    { text: { by: `${name}WinnerGender${place}`, of: ['', '♂', '♀'] }, style: { fontSize: size(15) } },
    { text: `{${name}WinnerName${place}}`, style: { ...oneLine, fontWeight: 600 } },
    { text: `{${name}WinnerProvince${place}}`, style: { ...oneLine, opacity: 0.8 } },
    { text: `{${name}WinnerAmount${place}}`, style: { ...oneLine, textAlign: 'right', fontWeight: 700 } },
    { text: `{${name}WinnerDate${place}}`, style: { ...oneLine, textAlign: 'right', opacity: 0.8 } },
  ],
})

const drawSign = (text: string, label: string, set: Record<string, boolean>, { size }: Layout): TwinPart => ({
  text,
  label,
  press: { set },
  style: {
    width: size(32),
    height: size(32),
    flex: 'none',
    borderRadius: '50%',
    background: '#0005',
    fontSize: size(16),
    fontWeight: 700,
    lineHeight: 1,
  },
})

/** What lies behind a jackpot: its winners, or how it works. */
const drawDetails = (type: string, design: Design, layout: Layout): TwinPart => {
  const name = type.toLowerCase()
  const { size } = layout
  return {
    when: `show${type}`,
    style: {
      position: 'absolute',
      inset: 0,
      display: 'flex',
      flexDirection: 'column',
      gap: size(4),
      padding: `${size(10)} ${size(14)}`,
      background: ground(design),
    },
    motion: {
      frames: [
        { opacity: 0, scale: 0.96 },
        { opacity: 1, scale: 1 },
      ],
      durationMs: 250,
      isOnce: true,
    },
    parts: [
      {
        style: { display: 'flex', alignItems: 'center', gap: size(8) },
        parts: [
          { picture: figure(design.figure), style: { width: size(32), height: size(32) } },
          {
            text: `{${name}InfoTitleText}`,
            style: { ...oneLine, flex: 1, fontSize: size(16), fontWeight: 700 },
          },
          { when: '!isInfo', ...drawSign('i', 'Info', { isInfo: true }, layout) },
          { when: 'isInfo', ...drawSign('★', `{${name}TitleWinners}`, { isInfo: false }, layout) },
          drawSign('✕', 'Close', { [`show${type}`]: false, isInfo: false }, layout),
        ],
      },
      {
        when: '!isInfo',
        parts: [
          {
            text: `{${name}TitleWinners}`,
            style: { fontSize: size(11), lineHeight: 1.6, fontWeight: 700, opacity: 0.8 },
          },
          ...places.map(place => drawWinner(name, place, layout)),
        ],
      },
      {
        when: 'isInfo',
        style: {
          flex: 1,
          display: 'flex',
          flexDirection: 'column',
          alignItems: 'center',
          justifyContent: 'center',
          gap: size(12),
        },
        parts: [
          {
            text: `{${name}InfoText}`,
            style: { maxWidth: size(420), fontSize: size(13), lineHeight: 1.4, textAlign: 'center' },
          },
          button(
            `{${name}MoreInfoText}`,
            { event: { name: 'MoreInfoClicked' } },
            { style: { minHeight: size(36), minWidth: size(120), padding: `0 ${size(20)}`, fontSize: size(13) } },
          ),
        ],
      },
    ],
  }
}

const parts = [
  'MainAmount',
  'MainText',
  'InfoText',
  'InfoTitleText',
  'MoreInfoText',
  'TitleWinners',
  ...places.flatMap(place => ['Name', 'Amount', 'Date', 'Province'].map(part => `Winner${part}${place}`)),
]

const createBoard = (layout: Layout): RiveTwinFile => {
  const types = Object.keys(designs)
  const names = types.map(type => type.toLowerCase())
  const fill = <Value>(keys: string[], value: Value) => Object.fromEntries(keys.map(key => [key, value]))
  return {
    stateMachine: 'State Machine 1',
    ratio: layout.ratio,
    viewModel: {
      strings: fill(
        names.flatMap(name => parts.map(part => name + part)),
        '',
      ),
      numbers: fill(
        names.flatMap(name => places.map(place => `${name}WinnerGender${place}`)),
        0,
      ),
      booleans: fill([...types.map(type => `show${type}`), 'isInfo'], false),
    },
    look: {
      style: {
        height: '100%',
        overflow: 'hidden',
        display: 'grid',
        gridTemplateColumns: `repeat(${layout.columns}, minmax(0, 1fr))`,
        gridAutoRows: 'minmax(0, 1fr)',
        gap: layout.size(8),
        padding: layout.size(8),
        borderRadius: layout.size(16),
        color: '#fff',
        fontFamily: font,
        background: 'linear-gradient(160deg, #2a2350, #0d0b22)',
      },
      parts: [
        ...types.map(type => drawJackpot(type, designs[type]!, layout)),
        ...types.map(type => drawDetails(type, designs[type]!, layout)),
      ],
    },
  }
}

const coin = (index: number): TwinPart => ({
  picture: figure(['coin', 'star', 'coin', 'diamond'][index % 4]!),
  style: { position: 'absolute', top: '-12cqmin', left: `${(index * 37) % 96}%`, width: '9cqmin', height: '9cqmin' },
  motion: {
    frames: [
      { translate: '0 0', rotate: '0deg' },
      { translate: '0 120cqh', rotate: `${index % 2 ? 300 : -300}deg` },
    ],
    durationMs: 3200 + ((index * 450) % 2400),
    delayMs: (index * 310) % 3000,
  },
})

const win: RiveTwinFile = {
  stateMachine: 'State Machine 1',
  inputs: { strings: { 'Amount-Text': '', 'JackpotName-Text': 'Jackpot' } },
  look: {
    style: {
      height: '100%',
      overflow: 'hidden',
      display: 'flex',
      flexDirection: 'column',
      alignItems: 'center',
      justifyContent: 'center',
      gap: '2.5cqh',
      padding: 24,
      color: '#fff',
      textAlign: 'center',
      fontFamily: font,
      background: 'radial-gradient(circle at 50% 42%, #ffb52e, #b3261e 45%, #3a0b3f)',
    },
    parts: [
      rays('#ffe9a3'),
      ...Array.from({ length: 14 }, (_, index) => coin(index)),
      {
        picture: figure('chest'),
        style: { width: 'min(52cqw, 34cqh)', filter: 'drop-shadow(0 2cqh 3cqh #0008)' },
        motion: { frames: [{ scale: 0.97 }, { scale: 1.04 }, { scale: 0.97 }], durationMs: 1600 },
      },
      { text: '{JackpotName-Text}', style: { fontSize: 'min(8cqw, 44px)', fontWeight: 700, lineHeight: 1.1 } },
      {
        text: '{Amount-Text}',
        style: {
          padding: '1cqh 6cqmin',
          borderRadius: '3cqmin',
          border: '2px solid #ffe9a3',
          background: '#030312b3',
          fontSize: 'min(12cqw, 72px)',
          lineHeight: 1.2,
          fontWeight: 700,
          color: '#ffe066',
        },
        motion: { frames: [{ scale: 0.4 }, { scale: 1.08, offset: 0.7 }, { scale: 1 }], durationMs: 900, isOnce: true },
      },
      button('OK', { event: { name: 'ParentCloseClick' } }, { style: { marginTop: '2cqh', minWidth: 160 } }),
    ],
  },
}

export const jackpotAnimations: Record<string, RiveTwinFile> = {
  'jackpots/board-mobile': createBoard(mobile),
  'jackpots/board-desktop': createBoard(desktop),
  'jackpots/won': win,
}
