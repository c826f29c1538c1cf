import type { SaveCheckinVerificationRequest } from '@/store/operations/verifications'

type Fields = Record<string, unknown>
const toFields = (value: unknown) => (value && typeof value === 'object' ? (value as Fields) : {})

export type CheckinMessage =
  | { type: 'completed'; result: Pick<SaveCheckinVerificationRequest, 'jwt' | 'resultUrl'> }
  /** The widget is done, but has no signed result to save. */
  | { type: 'incomplete' | 'closed' }

/** What Checkin's widget reports; nothing that the app need not know. Throws on text that is no JSON. */
export function readCheckinMessage(text: string): CheckinMessage | undefined {
  const { type, data } = toFields(JSON.parse(text))
  if (type === 'onCloseModule') return { type: 'closed' }
  if (type !== 'onComplete') return undefined
  const { signed: jwt, resultUrl } = toFields(toFields(data).ocrData)
  return typeof jwt === 'string' && typeof resultUrl === 'string'
    ? { type: 'completed', result: { jwt, resultUrl } }
    : { type: 'incomplete' }
}

export type VeridasMessage = { type: 'completed' | 'cancelled' } | { type: 'failed'; code: string }

/** The same for the page of Veridas, where much else arrives too. */
export function readVeridasMessage(text: string): VeridasMessage | undefined {
  if (!text.startsWith('{')) return undefined
  const { code, type } = toFields(JSON.parse(text))
  if (typeof code !== 'string' || typeof type !== 'string') return undefined
  if (code === 'ProcessCompleted') return { type: 'completed' }
  if (code === 'ProcessCancelled') return { type: 'cancelled' }
  return type === 'error' ? { type: 'failed', code } : undefined
}
