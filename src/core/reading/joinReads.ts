import type { AnswerOf, Read } from './Read'

/** A read of any kind. The type of its `data` differs from read to read, so it is left out here. */
type AnyRead = Omit<Read<unknown>, 'data'>

/** Several reads that a screen can only show together. */
export function joinReads<Reads extends Record<string, AnyRead>>(reads: Reads) {
  type Answers = { [Name in keyof Reads]: AnswerOf<Reads[Name]> }
  const all = Object.entries(reads as Record<string, AnyRead & { data?: unknown }>)
  const isComplete = all.every(([, { data }]) => data !== undefined)
  const read: Read<Answers> = {
    data: isComplete ? (Object.fromEntries(all.map(([name, { data }]) => [name, data])) as Answers) : undefined,
    isError: all.some(([, { data, isError }]) => isError && data === undefined),
    refetch: () => Promise.all(all.map(([, { refetch }]) => refetch())),
  }
  return read
}
