import type { TwinCondition, TwinPart, TwinPress, TwinText } from '@/platform/rive-twin/RiveTwin.types'

/** A picture without ground, such as `trophy` or `chest`; the names are those of the files in pictures/figures. */
export const figure = (name: string) => `https://cdn.casinos.example/figure/${name}`

/** Animations speak three languages. By view model they learn the language's name, by input its number. */
export const speak =
  (by: 'language' | 'langIndex') =>
  (EN: string, FR: string, NL: string): TwinText => ({
    by,
    of: by === 'language' ? { EN, FR, NL } : [EN, FR, NL],
  })

export const font = "'DM Sans', 'Open Sans', Inter, system-ui, sans-serif"

type ButtonOptions = { when?: TwinCondition; style?: TwinPart['style'] }

/** A golden button, large enough for a finger. */
export const button = (text: TwinText, press: TwinPress, { when, style }: ButtonOptions = {}): TwinPart => ({
  when,
  press,
  text,
  style: {
    minHeight: 44,
    minWidth: 120,
    padding: '8px 24px',
    borderRadius: 22,
    fontSize: 16,
    fontWeight: 700,
    color: '#3a2200',
    background: 'linear-gradient(#ffe9a3, #f7b733 60%, #e8930c)',
    boxShadow: 'inset 0 1px 0 #fff8, 0 4px 12px #0006',
    ...style,
  },
})

/** A bar that fills up to a value from 0 to 100, named without braces. */
export const bar = (name: string, color = 'linear-gradient(90deg, #f7b733, #ffe9a3)'): TwinPart => ({
  style: { height: 8, borderRadius: 4, background: '#0005', overflow: 'hidden', width: '100%' },
  parts: [
    { style: { height: '100%', width: `{${name}}%`, borderRadius: 4, background: color, transition: 'width 0.6s' } },
  ],
})

/** A light turning slowly behind everything. */
export const rays = (color = '#fff'): TwinPart => ({
  style: {
    position: 'absolute',
    left: '50%',
    top: '42%',
    width: '240cqmax',
    height: '240cqmax',
    margin: '-120cqmax',
    opacity: 0.14,
    background: `repeating-conic-gradient(${color} 0 8deg, transparent 8deg 24deg)`,
    maskImage: 'radial-gradient(closest-side, #000 10%, transparent 60%)',
  },
  motion: { frames: [{ rotate: '0deg' }, { rotate: '360deg' }], durationMs: 90_000 },
})

/** Where the animation of this name is found. */
export const getAnimationAddress = (name: string) => `https://animations.casinos.example/${name}.riv`
