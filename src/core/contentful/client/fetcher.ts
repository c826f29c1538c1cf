/*
 * Sends one GraphQL document to the CMS as a POST and resolves to its `data`, or throws. Calling
 * `fetcher` only fixes the arguments; each run of the function it returns sends its own request.
 * The class of the thrown error tells a final refusal from a failure that may pass.
 */
import type { TadaDocumentNode } from 'gql.tada'
import { MUTE_CMS_LOGGER, STATUS_TOO_MANY_REQUESTS } from '@/base/constants'
import { createLogger } from '@/base/createLogger'
import { waitAtMost } from '@/base/time/waitAtMost'
import { config } from '@/brands/config'
import { viaOrigin } from '@/platform/outside'
import { LONGEST_WAIT_MS } from '@/store/exchange'
import { RefusalError } from '@/store/outage'
import { dropMalformed } from './dropMalformed'
import { toText } from './graphql'

/** Editors remove entries that others still link to; the rest of such an answer is good. */
const TOLERATED_CODE = 'UNRESOLVABLE_LINK'
const COST_WARNING_LIMIT = 5000

const logger = createLogger('✨ CMS', MUTE_CMS_LOGGER)

type Answer<Result> = {
  data?: Result | null
  errors?: { extensions?: { contentful?: { code?: string } } }[] | null
}

/** A read of the CMS, to be made when the function that it returns is called. */
export const fetcher =
  <Result, Variables>(
    document: TadaDocumentNode<Result, Variables>,
    variables?: Variables,
    headers?: Record<string, string>,
  ) =>
  async (): Promise<Result> => {
    const { CONTENTFUL_GRAPHQL_HOST, CONTENTFUL_SPACE_ID, CONTENTFUL_ENVIRONMENT } = config
    const path = `/content/v1/spaces/${CONTENTFUL_SPACE_ID}/environments/${CONTENTFUL_ENVIRONMENT}`
    // With all whitespace collapsed the query is a single line, so a `#` comment inside a document
    // would swallow everything after it.
    const query = toText(document).replace(/\s+/g, ' ')
    // The operation has to come first in the text: `query HelpPage($locale: ...` gives the label
    // `query HelpPage`.
    const label = query.split('(')[0]!.trim()

    const reading = fetch(viaOrigin(`https://${CONTENTFUL_GRAPHQL_HOST}${path}`), {
      method: 'POST',
      headers: {
        Authorization: `Bearer ${config.CONTENTFUL_ACCESS_TOKEN}`,
        'Content-Type': 'application/json',
        ...headers,
      },
      body: JSON.stringify({ query, variables: { tag: config.CONTENTFUL_TAG, ...variables } }),
    }).then(async response => ({ response, answer: (await response.json()) as Answer<Result> }))
    // The limit covers the body as well as the headers, since the JSON is parsed within the same
    // promise.
    const answered = await waitAtMost(LONGEST_WAIT_MS, reading)
    if (!answered) throw new Error(`${label} got no answer`)
    const { response, answer } = answered
    const { data } = answer
    const errors = answer.errors ?? []

    const hasData = typeof data === 'object' && data !== null
    // `every` holds for an empty list, so data without errors passes here too; one error with
    // another code, or with none, fails the whole read.
    const isTolerated = hasData && errors.every(error => error.extensions?.contentful?.code === TOLERATED_CODE)
    if (errors.length || !hasData) {
      const outcome = isTolerated ? 'contains unresolvable links' : 'failed'
      logger.warn(response.status, `${label} ${outcome}`, JSON.stringify(errors))
    }
    if (!isTolerated) {
      // Too many requests are refused for a moment only.
      const isFinal = response.status < 500 && response.status !== STATUS_TOO_MANY_REQUESTS
      // Status 200 with null data throws a `RefusalError`; status 503 throws a plain `Error`.
      throw new (isFinal ? RefusalError : Error)(errors.length ? JSON.stringify(errors) : `${label} got no data`)
    }

    // A missing header counts as 0, and unreadable text becomes NaN, which is never above the
    // limit.
    const cost = parseInt(response.headers.get('x-contentful-graphql-query-cost') ?? '0', 10)
    if (cost > COST_WARNING_LIMIT) logger.warn(`${label} exceeded cost warning limit: ${cost}`)
    dropMalformed(data)
    return data
  }
