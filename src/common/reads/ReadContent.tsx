import type { ReactNode } from 'react'
import type { Read } from '@/core/reading/Read'
import { EmptyState } from './EmptyState'
import { ErrorStateActions, type ErrorStateActionsProps } from './ErrorStateActions'

/** What an error state says and offers beside the reload. */
export type Failure = Omit<ErrorStateActionsProps, 'reload'>

type ReadContentProps<Data> = {
  /** The answer of a `useGet…` hook, or what an accessor makes of it. */
  read: Read<Data>
  /** Stands in until the first answer, also while the phone is offline. */
  loader: ReactNode
  /** Says that there is nothing, by a text or an element. It never shows for an answer that did not come. */
  empty?: ReactNode
  /** When an answer counts as nothing; lists do by themselves. */
  isEmpty?: (data: Data) => boolean
  failure?: Failure
  children: (data: NonNullable<Data>) => ReactNode
}

const holdsNothing = (data: unknown) => Array.isArray(data) && !data.length

/**
 * Tells the four states of a screen's data apart: loading, failed, empty and there. A failed refresh keeps what is
 * shown. An answer of `null`, such as for an article that is gone, is empty, or without `empty` a failure.
 */
export function ReadContent<Data>({
  read: { data, isError, refetch },
  loader,
  empty,
  isEmpty = holdsNothing,
  failure,
  children,
}: ReadContentProps<Data>) {
  if (data === undefined && !isError) return loader
  if (data === undefined || (data === null && empty === undefined))
    return <ErrorStateActions {...failure} reload={refetch} />
  if (data !== null && !isEmpty(data)) return children(data)
  return typeof empty === 'string' ? <EmptyState title={empty} /> : empty
}
