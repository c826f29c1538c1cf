import { UnistylesRuntime } from 'react-native-unistyles'

type Classes = Map<string, Map<string, unknown>>
type Entry = { className: string; propertyKey: string; value?: string | number; mediaQuery?: string; isMq?: boolean }
/** How Unistyles writes its style sheet; its types keep that to themselves. */
type Css = {
  styleTag: HTMLStyleElement
  /** The classes under each media query; most are under none. */
  mainMap: Map<string, Classes>
  mqMap: Map<string, Classes>
  set: (entry: Entry) => void
  remove: (className: string) => void
  recreate: () => void
}

const { css } = (UnistylesRuntime as unknown as { services: { registry: { css: Css } } }).services.registry
const { styleTag, mainMap, mqMap, set, recreate } = css

/** New classes with their text. */
const added = new Map<string, string>()
let hasOtherChanges = false

/** Classes that nothing wears any more. They stay for the next one that does, until there are many. */
const unused = new Set<string>()
const MOST_UNUSED = 1000

css.set = entry => {
  const { className, propertyKey, value, mediaQuery = '', isMq } = entry
  unused.delete(className)
  const known = (isMq ? mqMap : mainMap).get(mediaQuery)?.get(className)
  if (known && known.get(propertyKey) === value) return
  if (mediaQuery || (known && !added.has(className))) hasOtherChanges = true
  const name = propertyKey.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`)
  added.set(className, (added.get(className) ?? '') + (value === undefined ? '' : `${name}:${value};`))
  set(entry)
}

css.remove = className => {
  unused.add(className)
  if (unused.size < MOST_UNUSED) return
  for (const classes of [...mainMap.values(), ...mqMap.values()]) unused.forEach(name => classes.delete(name))
  unused.clear()
  recreate()
}

/**
 * Unistyles writes its whole style sheet anew for every class that comes or goes, and the browser then reads it all
 * again: a third of the time until the first screen. Here a new class is only added.
 */
css.recreate = () => {
  const { sheet } = styleTag
  if (hasOtherChanges || !sheet?.cssRules.length) recreate()
  else for (const [name, text] of added) sheet.insertRule(`.${name}{${text}}`, sheet.cssRules.length)
  added.clear()
  hasOtherChanges = false
}
