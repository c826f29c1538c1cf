import type { ReactNode } from 'react'
import { ErrorStateActions } from './ErrorStateActions'

type Read<Data> = { data: Data | undefined; isError: boolean; refetch: () => unknown }

type ReadContentProps<Data> = {
  /** The answer of a `useGet…` hook, or what an accessor makes of it. */
  read: Read<Data>
  /** Stands in until the first answer. */
  loader: ReactNode
  /** Says that there is nothing. It never shows for an answer that did not come. */
  empty?: ReactNode
  /** When an answer counts as nothing; lists and absent answers do by themselves. */
  isEmpty?: (data: Data) => boolean
  children: (data: NonNullable<Data>) => ReactNode
}

const holdsNothing = (data: unknown) => data === null || (Array.isArray(data) && !data.length)

/** Tells the four states of a screen's data apart: loading, failed, empty and there. A failed refresh keeps what is shown. */
export function ReadContent<Data>({
  read: { data, isError, refetch },
  loader,
  empty = null,
  isEmpty = holdsNothing,
  children,
}: ReadContentProps<Data>) {
  if (data === undefined) return isError ? <ErrorStateActions reload={refetch} /> : loader
  return data === null || isEmpty(data) ? empty : children(data)
}
