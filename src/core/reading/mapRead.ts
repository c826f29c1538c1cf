import type { AnswerOf, Read } from './Read'

/** A read with what a screen wants of its answer; `null` tells what an answer lacks from what has not come yet. */
export const mapRead = <Source extends Read<unknown>, Part extends object | string | null>(
  { data, isError, refetch }: Source,
  getPart: (data: AnswerOf<Source>) => Part,
): Read<Part> => ({ data: data === undefined ? undefined : getPart(data as AnswerOf<Source>), isError, refetch })
