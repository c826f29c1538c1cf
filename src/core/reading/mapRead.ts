import type { Read } from './Read'

/** A read with what a screen wants of its answer; `null` tells what an answer lacks from what has not come yet. */
export const mapRead = <Data, Part extends object | string | null>(
  { data, isError, refetch }: Read<Data>,
  getPart: (data: Data) => Part,
): Read<Part> => ({ data: data === undefined ? undefined : getPart(data), isError, refetch })
