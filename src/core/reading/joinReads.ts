import type { Read } from './Read'

type Answers<Reads extends Record<string, Read<unknown>>> = {
  [Name in keyof Reads]: Exclude<Reads[Name]['data'], undefined>
}

/** Several reads that a screen can only show together. */
export function joinReads<Reads extends Record<string, Read<unknown>>>(reads: Reads): Read<Answers<Reads>> {
  const all = Object.values(reads)
  const answers = Object.entries(reads).map(([name, { data }]) => [name, data] as const)
  return {
    data: answers.every(([, data]) => data !== undefined) ? (Object.fromEntries(answers) as Answers<Reads>) : undefined,
    isError: all.some(({ data, isError }) => isError && data === undefined),
    refetch: () => Promise.all(all.map(({ refetch }) => refetch())),
  }
}
