import type { ELanguage, ELoyaltyRank } from '@/base/enums'
import type { RiveEvent, RiveHandle, RiveInstance } from '@/platform/RiveView.types'

/** The languages that animations speak, by their numbers. */
export const LANGUAGE_INDEX = { EN: 0, FR: 1, NL: 2 } as const

const isRiveLanguage = (language: ELanguage): language is keyof typeof LANGUAGE_INDEX => language in LANGUAGE_INDEX
export const toRiveLanguage = (language: ELanguage) => (isRiveLanguage(language) ? language : 'EN')
export const getLanguageIndex = (language: ELanguage) => LANGUAGE_INDEX[toRiveLanguage(language)]

/** Animations without data binding count the loyalty ranks from 0. */
export const Rank: Record<ELoyaltyRank, number> = {
  Standard: 0,
  Bronze: 1,
  Silver: 2,
  Gold: 3,
  Platinum: 4,
  Diamond: 5,
  VIP: 6,
}

// All of these may be called before the animation is there, and for names that its file lacks: then nothing happens.
type Instance = RiveInstance | null | undefined
type Handle = RiveHandle | null | undefined

export const setRiveStringProperty = (instance: Instance, name: string, value: string) =>
  instance?.stringProperty?.(name)?.set(value)

export const setRiveNumberProperty = (instance: Instance, name: string, value: number) =>
  instance?.numberProperty?.(name)?.set(value)

export const setRiveBooleanProperty = (instance: Instance, name: string, value: boolean) =>
  instance?.booleanProperty?.(name)?.set(value)

export const setRiveEnumProperty = (instance: Instance, name: string, value: string) =>
  instance?.enumProperty?.(name)?.set(value)

export const fireRiveTrigger = (instance: Instance, name: string) => instance?.triggerProperty?.(name)?.trigger()

type RiveValues = Readonly<Record<string, string | number | boolean>>

/** Sets what has changed since the previous values; a text is the name of an enum's value. */
export function setRiveProperties(instance: Instance, values: RiveValues, previous: Partial<RiveValues> = {}) {
  for (const [name, value] of Object.entries(values)) {
    if (previous[name] === value) continue
    if (typeof value === 'number') setRiveNumberProperty(instance, name, value)
    else if (typeof value === 'boolean') setRiveBooleanProperty(instance, name, value)
    else setRiveEnumProperty(instance, name, value)
  }
}

/** Gives back what removes the listener, or nothing where there is no such trigger. */
export const addRiveTriggerListener = (instance: Instance, name: string, listener: () => void) =>
  instance?.triggerProperty?.(name)?.addListener(listener)

export const addRiveBooleanPropertyListener = (instance: Instance, name: string, listener: (value: boolean) => void) =>
  instance?.booleanProperty?.(name)?.addListener(listener)

export const playRive = (view: Handle) => void view?.play?.().catch(() => {})
export const pauseRive = (view: Handle) => void view?.pause?.().catch(() => {})
export const playRiveIfNeeded = (view: Handle) => view?.playIfNeeded?.()

/** One listener for each view: what it gives back removes all of them. */
export function addRiveEventListener(view: Handle, listener: (event: RiveEvent) => void) {
  if (!view?.onEventListener) return undefined
  view.onEventListener(listener)
  return () => view.removeEventListeners?.()
}

/** The runtime throws on inputs and text runs that a file lacks. */
function ignoreErrors(action: () => void) {
  try {
    action()
  } catch {
    // Files of different ages have different inputs.
  }
}

export const setRiveInput = (view: Handle, name: string, value: number | boolean, path?: string) =>
  ignoreErrors(() => {
    if (typeof value === 'number') view?.setNumberInputValue?.(name, value, path)
    else view?.setBooleanInputValue?.(name, value, path)
  })

export const triggerRiveInput = (view: Handle, name: string, path?: string) =>
  ignoreErrors(() => view?.triggerInput?.(name, path))

export const setRiveTextRun = (view: Handle, name: string, text: string, path?: string) =>
  ignoreErrors(() => view?.setTextRunValue?.(name, text, path))
