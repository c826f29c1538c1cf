import { type HeaderSource, toHeaderList } from './headers'
import { toQueryString } from './helpers/toQueryString'
import type { Method, Operation, Segment } from './operation'
import { toFormData } from './toFormData'

export type RequestOptions = { headers?: HeaderSource; signal?: AbortSignal | null }
/** Sends a call to a back end; resolves with the parsed answer, or rejects with it. */
export type RequestFunction = (
  path: string,
  options: RequestOptions & { method?: Method; body?: string | FormData; isForeign?: boolean },
) => Promise<any>

/** What one call of an operation carries. */
export type Call = { path: (Segment | null | undefined)[]; body?: any; params?: Record<string, any> | null }

export const getPathNames = ({ path }: Operation) => Array.from(path.matchAll(/{(\w+)}/g), ([, name]) => name!)

/** Arguments come in this order: path parameters, body, query parameters, the rest. */
export function sortArguments(
  operation: Operation,
  args: unknown[],
  hasBody = !!operation.bodyFormat,
): [Call, ...any[]] {
  const pathLength = getPathNames(operation).length
  const rest = args.slice(pathLength)
  const call: Call = { path: args.slice(0, pathLength) as Call['path'] }
  if (hasBody) call.body = rest.shift()
  if (operation.hasQuery) call.params = rest.shift() as Call['params']
  return [call, ...rest]
}

/** The path with its plain values, as cache keys hold it. */
export const getPlainPath = (operation: Operation, call: Call) => fillPath(operation, call, String)

export function getUrl(operation: Operation, call: Call) {
  const query = toQueryString(call.params)
  return fillPath(operation, call, toSegment) + (query && `?${query}`)
}

export async function send(request: RequestFunction, operation: Operation, call: Call, options?: RequestOptions) {
  const { method, bodyFormat, isForeign, isList } = operation
  const url = getUrl(operation, call)
  if (!bodyFormat) {
    const answer = await request(url, { ...options, method, isForeign })
    return isList && answer === '' ? [] : answer
  }
  if (bodyFormat === 'form') return request(url, { ...options, method, body: toFormData(call.body) })
  const headers: HeaderSource = [['Content-Type', 'application/json'], ...toHeaderList(options?.headers)]
  return request(url, { ...options, method, headers, body: JSON.stringify(call.body) })
}

function fillPath({ path }: Operation, call: Call, toText: (value: unknown) => string) {
  let index = 0
  return path.replace(/{\w+}/g, () => toText(call.path[index++]))
}

/** One segment of an address. Clients fold dots away even when they are encoded, which would lead to another path. */
function toSegment(value: unknown) {
  const text = String(value)
  if (text === '.' || text === '..') throw new Error(`"${text}" cannot be part of an address`)
  return encodeURIComponent(text)
}
