import type * as documents from '@/core/contentful/documents'

export type CmsOperation = keyof typeof documents extends infer Name
  ? Name extends `${infer Operation}Document`
    ? Operation
    : never
  : never

/**
 * - unresolvedLinks: the answer, with errors about links that lead nowhere
 * - errors: errors without an answer
 * - down: a page of the host instead of an answer
 */
type Trouble = 'unresolvedLinks' | 'errors' | 'down'

/** What a test can change about the CMS itself. */
export const createCmsState = () => ({
  /** What goes wrong with every answer, and with those of single documents. */
  trouble: undefined as Trouble | undefined,
  troubles: {} as Partial<Record<CmsOperation, Trouble>>,
  /** What an answer cost; the app warns above 5000. */
  cost: 42,
  /** Milliseconds that every answer waits. Infinity never answers. */
  delay: 0,
  /** Every read so far, oldest first. */
  requests: [] as { operation: CmsOperation; variables: Record<string, unknown> }[],
})
export type CmsState = ReturnType<typeof createCmsState>
