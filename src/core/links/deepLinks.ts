import type { AppParamList } from '@/core/screens/AppStack'

type Parse = (text: string) => unknown

/** An address of the brand that opens a place in the app. A language may stand before its path. */
export type DeepLink = { route: keyof AppParamList; path: string; parse?: Record<string, Parse> }

/** For parameters that only the app itself may set: anybody can write a link to the brand's host. */
export const ownOnly: Parse = () => undefined
export const flag: Parse = text => text === 'true'
export const positive: Parse = text => (Number(text) > 0 && Number.isFinite(Number(text)) ? Number(text) : undefined)
export const idList = (text: string) =>
  text
    .split(',')
    .filter(piece => piece.trim())
    .map(Number)
    .filter(id => !Number.isNaN(id))
