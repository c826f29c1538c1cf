import { UnistylesRuntime } from 'react-native-unistyles'

type Entry = { className: string; propertyKey: string; value?: string | number; mediaQuery?: string }
/** How Unistyles writes its style sheet; its types keep that to themselves. */
type Css = {
  styleTag: HTMLStyleElement
  /** The classes under each media query; most are under none. */
  mainMap: Map<string, Map<string, unknown>>
  set: (entry: Entry) => void
  recreate: () => void
}

const { css } = (UnistylesRuntime as unknown as { services: { registry: { css: Css } } }).services.registry
const { styleTag, mainMap, set, recreate } = css

/** New classes with their text. */
const added = new Map<string, string>()
let hasOtherChanges = false

css.set = entry => {
  const { className, propertyKey, value, mediaQuery } = entry
  if (mediaQuery || (mainMap.get('')?.has(className) && !added.has(className))) hasOtherChanges = true
  const name = propertyKey.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`)
  added.set(className, (added.get(className) ?? '') + (value === undefined ? '' : `${name}:${value};`))
  set(entry)
}

/**
 * Unistyles writes its whole style sheet anew for every new class, and the browser then reads it all again: a third of
 * the time until the first screen. Here a new class is only added.
 */
css.recreate = () => {
  const { sheet } = styleTag
  if (hasOtherChanges || !added.size || !sheet?.cssRules.length) recreate()
  else for (const [name, text] of added) sheet.insertRule(`.${name}{${text}}`, sheet.cssRules.length)
  added.clear()
  hasOtherChanges = false
}
