import type { initGraphQLTada, TadaDocumentNode } from 'gql.tada'
import type { introspection } from '../schema'
import type { Scalars } from './scalars'

type Setup = { introspection: introspection; disableMasking: true; scalars: Scalars }

const BETWEEN_DEFINITIONS = '\n\n'

/** The text of a document with every fragment that it reaches, each once. */
const joinDefinitions = (text: string, fragments: string[] = []) =>
  [...new Set([text.trim(), ...fragments.flatMap(fragment => fragment.split(BETWEEN_DEFINITIONS))])].join(
    BETWEEN_DEFINITIONS,
  )

/** gql.tada lends only its types: documents stay texts, so neither a parser nor a printer ships with the app. */
export const graphql = joinDefinitions as unknown as ReturnType<typeof initGraphQLTada<Setup>>

export const toText = (document: TadaDocumentNode<any, any>) => document as unknown as string
