import { useSyncExternalStore } from 'react'
import { ELanguage } from '@/base/enums'
import { uncapitalize } from '@/base/format/uncapitalize'
import { i18n } from './setupI18n'
import type { NeedsValues, TextGroup, TextGroupsOf, TextKey, TextKeysOf, TextTag, TextValues } from './Texts'

type Translate = <Key extends TextKey>(key: Key, ...values: Arguments<Key>) => string

// A mistyped key counts as any key. It asks for no values, so that the error speaks of the key.
type Arguments<Key extends TextKey> = [TextKey] extends [Key]
  ? [values?: Values]
  : [TextTag<Key>] extends [never]
    ? NeedsValues<Key> extends true
      ? [values: TextValues<Key>]
      : [values?: TextValues<Key>]
    : [useTaggedTextForTextsWithTags: never]

type Find<Found extends Record<TextGroup, string>> = <Group extends TextGroup>(
  group: Group,
  value: string | null | undefined,
) => Found[Group] | undefined

type Values = Readonly<Record<string, unknown>>

/** Stands for the edge of a tag. */
const EDGE = '\uE000'
const blanksBetweenWords = new RegExp(`([\u3400-\u9fff]${EDGE}?) (?=${EDGE}?[\u3400-\u9fff])`, 'g')

/** Chinese words touch: the blanks around a placeholder are for numbers and for names in Latin letters. */
const joinWords = (text: string) => (i18n.language === ELanguage.ZH ? text.replace(blanksBetweenWords, '$1') : text)

// Callers see the strict types above. Inside, keys are plain text: checking this file for all keys would take seconds.
const getText = (key: string, values?: Values, skipInterpolation = false): string =>
  // The values stay apart from the library's options: the back end may send some under any name.
  joinWords(i18n.t(key, { replace: values, count: values?.count as number, skipInterpolation }))

const find = (isGroup: boolean) => (group: string, value: string | null | undefined) => {
  const key = `${group}.${uncapitalize(value ?? '')}`
  const isText = i18n.exists(key, { count: 2, returnObjects: false })
  return isText !== isGroup && i18n.exists(key, { count: 2 }) ? key : undefined
}

/** For texts outside components, such as screen titles; inside, useTranslation() follows the language. */
export const translate = getText as never as Translate

/** The key that an outside value names in a group, if there is one: a refusal's own text, for instance. */
export const findTextKey = find(false) as never as Find<TextKeysOf>

/** The same where each value has several texts: `${found}.title` is a key. */
export const findTextGroup = find(true) as never as Find<TextGroupsOf>

/** The pieces of a text with tags. Tags are read before the values are filled in, so a value never counts as one. */
function getPieces(key: string, values: Values = {}) {
  const fill = (piece = ''): string => i18n.services.interpolator.interpolate(piece, values, i18n.language, {})
  const [start, ...rest] = getText(key, values, true).split(/<(\w+)>([^]*?)<\/\1>/)
  const pieces: { tag?: string; text: string }[] = [{ text: fill(start) }]
  for (let index = 0; index < rest.length; index += 3)
    pieces.push({ tag: rest[index], text: fill(rest[index + 1]) }, { text: fill(rest[index + 2]) })
  const texts = joinWords(pieces.map(({ text }) => text).join(EDGE)).split(EDGE)
  return pieces.map((piece, index) => ({ ...piece, text: texts[index]! }))
}

// New functions for each language tell React that their results have changed.
const bind = () => ({
  t: ((key: string, values?: Values) => getText(key, values)) as never as Translate,
  getPieces: (key: string, values?: Values) => getPieces(key, values),
})

let current = bind()
i18n.on('languageChanged', () => {
  current = bind()
})

function subscribe(onChange: () => void) {
  i18n.on('languageChanged', onChange)
  return () => i18n.off('languageChanged', onChange)
}

/** The texts in the app language. */
export const useTranslation = () => useSyncExternalStore(subscribe, () => current)
