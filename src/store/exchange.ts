import { STATUS_USER_DEFINED_RESOURCE_ERROR } from '@/core/base/constants'
import { setClock } from '@/core/base/time/clock'
import { wait } from '@/core/base/time/wait'
import { Outage } from './outage'

/** An answer of the back end, read to its end. */
export type Answer = { status: number; isSuccess: boolean; isJson: boolean; text: string }

/** The pauses before a read is repeated that the back end could not answer. */
const PAUSES_MS = [500, 1500]

/** Whether a repeat may help and cannot do harm: a write may have gone through in spite of its answer. */
const isWorthRepeating = (method: string | undefined, status: number) =>
  method === 'GET' && status >= 500 && status < 600 && status !== STATUS_USER_DEFINED_RESOURCE_ERROR

export async function exchange(address: string, request: RequestInit): Promise<Answer> {
  for (const pauseMs of PAUSES_MS) {
    const answer = await send(address, request)
    if (!isWorthRepeating(request.method, answer.status)) return answer
    await wait(pauseMs)
  }
  return send(address, request)
}

/** After this long an answer counts as lost; phones would wait for ever. Pictures may take their time. */
const LONGEST_WAIT_MS = 60_000

async function send(address: string, request: RequestInit): Promise<Answer> {
  if (request.body instanceof FormData) return readAnswer(address, request)
  const controller = new AbortController()
  request.signal?.addEventListener('abort', () => controller.abort())
  const timer = setTimeout(() => controller.abort(), LONGEST_WAIT_MS)
  try {
    return await readAnswer(address, { ...request, signal: controller.signal })
  } finally {
    clearTimeout(timer)
  }
}

async function readAnswer(address: string, request: RequestInit): Promise<Answer> {
  const askedAt = Date.now()
  const response = await fetch(address, request)
  setClock(response.headers.get('date'), askedAt)
  return {
    status: response.status,
    isSuccess: response.status >= 200 && response.status < 300,
    isJson: !!response.headers.get('content-type')?.toLowerCase().startsWith('application/json'),
    text: await response.text(),
  }
}

/** Members for which `null` says something of its own. All others may be left out as well. */
const TELLING = ['active', 'idinCheckUrl', 'playingBreakEndDate', 'playthroughBonusInfo', 'selfExclusionExpiryDate']

/** The back end sends null for what it could leave out: the app knows one kind of nothing. */
function dropNulls(value: unknown) {
  if (typeof value !== 'object' || value === null) return
  if (Array.isArray(value)) return value.forEach(dropNulls)
  const record = value as Record<string, unknown>
  for (const name of Object.keys(record)) {
    if (record[name] === null && !TELLING.includes(name)) delete record[name]
    else dropNulls(record[name])
  }
}

function parse(text: string): unknown {
  const answer: unknown = JSON.parse(text)
  if (text.includes('null')) dropNulls(answer)
  return answer
}

/** What a call that did not succeed rejects with. */
export const toRejection = (method: string | undefined, { status }: Answer, body: unknown) =>
  isWorthRepeating(method, status) ? new Outage(body) : body

/** The answer's body. A refusal whose JSON is broken is passed on as text, so that its status still counts. */
export function parseAnswer({ isSuccess, isJson, text }: Answer): unknown {
  if (!isJson || !text.trim()) return text
  try {
    return parse(text)
  } catch (error) {
    if (isSuccess) throw error
    return text
  }
}
