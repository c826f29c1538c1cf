import { Fragment, type ReactNode } from 'react'
import type { NeedsValues, TextKey, TextTag, TextValues } from './Texts'
import { useTranslation } from './useTranslation'

type Props<Key extends TextKey> = {
  textKey: Key
  /** What each tag of the text becomes: `{ a: text => <Link onPress={open}>{text}</Link> }`. */
  tags: { readonly [Tag in TextTag<Key>]: (text: string) => ReactNode }
} & (NeedsValues<Key> extends true ? { values: TextValues<Key> } : { values?: TextValues<Key> })

/** A text whose tags become components; it stands inside a text element. */
export function TaggedText<Key extends TextKey>({ textKey, tags, values }: Props<Key>) {
  const { getPieces } = useTranslation()
  const render: { [tag: string]: ((text: string) => ReactNode) | undefined } = tags

  return getPieces(textKey, values).map(({ tag, text }, index) => (
    <Fragment key={index}>{(tag && render[tag]?.(text)) ?? text}</Fragment>
  ))
}
