export type HeaderSource = Headers | [name: string, value: string][] | Record<string, string | undefined>

/** The headers as pairs, whichever way they were given; absent values are left out. */
export function toHeaderList(headers?: HeaderSource): [name: string, value: string][] {
  if (!headers) return []
  if (Array.isArray(headers)) return headers
  if (headers instanceof Headers) return [...headers.entries()]
  return Object.entries(headers).filter((pair): pair is [string, string] => pair[1] != null)
}

/** The headers of a request; the caller's win over the fixed ones. */
export function createHeaders(fixed: Record<string, string>, given?: HeaderSource) {
  const headers = new Headers(fixed)
  for (const [name, value] of toHeaderList(given)) headers.set(name, value)
  return headers
}
