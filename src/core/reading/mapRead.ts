import type { AnswerOf, Read } from './Read'

/**
 * A read with only the part of the answer that a screen needs. `null` means that the answer lacks this part, and
 * undefined that there is no answer yet.
 */
export const mapRead = <Source extends Read<unknown>, Part extends object | string | null>(
  { data, isError, refetch }: Source,
  getPart: (data: AnswerOf<Source>) => Part,
): Read<Part> => ({ data: data === undefined ? undefined : getPart(data as AnswerOf<Source>), isError, refetch })
