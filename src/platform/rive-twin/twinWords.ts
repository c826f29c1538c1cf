import type { TwinCondition, TwinText } from './RiveTwin.types'

/** What a part of an animation sees: its own values, then those around it. */
export type SeenValues = Readonly<Record<string, unknown>>

function isOneTrue(condition: string, seen: SeenValues) {
  const [, not, name = '', sign, value = ''] = /^(!?)([^=>]+)([=>]?)(.*)$/.exec(condition) ?? []
  const now = seen[name]
  const isTrue = sign === '=' ? String(now) === value : sign === '>' ? Number(now) > Number(value) : Boolean(now)
  return isTrue !== Boolean(not)
}

export const isTrue = (condition: TwinCondition = [], seen: SeenValues) =>
  [condition].flat().every(each => isOneTrue(each, seen))

/** A text with its values; numbers are rounded. */
export function toWords(text: TwinText, seen: SeenValues): string {
  if (typeof text === 'object') {
    const texts = text.of as Record<string, TwinText>
    return toWords(texts[String(seen[text.by])] ?? text.else ?? '', seen)
  }
  return text.replace(/\{([\w -]+)\}/g, (_, name: string) => {
    const value = seen[name]
    return typeof value === 'number' ? String(Math.round(value)) : String(value ?? '')
  })
}

export const toStyle = (style: object, seen: SeenValues) =>
  Object.fromEntries(
    Object.entries(style).map(([name, value]) => [name, typeof value === 'string' ? toWords(value, seen) : value]),
  )
