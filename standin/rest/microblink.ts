import type { MicroblinkVerificationResult } from '@/store/operations/microblink'
import type { Player } from '../players'
import { takeIdentity } from '../verifications'
import { type Handlers, refuseAs, Refusal } from './call'
import { forPlayer } from './forPlayer'

const MAX_ATTEMPTS = 5
const SESSION_MS = 10 * 60_000

const getScans = ({ verifications }: Player) => verifications.scans

/** An answer for a session that is still open. */
const forSession = <Call extends { path: { sessionId: string }; player?: Player }, Answer>(
  answer: (call: Call & { player: Player }) => Answer,
) =>
  forPlayer((call: Call & { player: Player }) => {
    const scan = getScans(call.player).find(({ id }) => id === call.path.sessionId)
    return scan && scan.expiresAt > Date.now() ? answer(call) : new Refusal(404)
  })

/** The pictures that came with a submission, by the names of their parts. */
const getPictures = (form: unknown) =>
  [...String(form).matchAll(/name="(image\w+)"; filename="image\.jpg"/g)].map(([, name]) => name)

/** One side of a card is not enough; whoever shows both is accepted. */
function judge(pictures: (string | undefined)[]): MicroblinkVerificationResult {
  if (!pictures.includes('imageFront')) return { outcome: 'Retry', apiMessages: ['EmptyResponse'] }
  if (!pictures.includes('imageBack')) return { outcome: 'Retry', apiMessages: ['SingleSideOnly'] }
  return { outcome: 'Accepted' }
}

export const microblink: Handlers = {
  CreateMicroblinkSession: forPlayer(({ player }) => {
    const scans = getScans(player)
    if (scans.length >= MAX_ATTEMPTS) return refuseAs('MaxAttemptsReached')
    const id = `scan-${scans.length + 1}`
    scans.push({ id, expiresAt: Date.now() + SESSION_MS })
    return { sessionId: id }
  }),
  InitialiseMicroblinkSession: forSession(() => undefined),
  LogMicroblinkSdkError: forSession(() => undefined),
  CancelMicroblinkSession: forSession(({ player, path }) => {
    for (const scan of getScans(player)) if (scan.id === path.sessionId) scan.expiresAt = 0
  }),
  GetMicroblinkSessionDetails: forPlayer(({ player, path }) => {
    const scan = getScans(player).find(({ id }) => id === path.sessionId)
    return { status: scan && scan.expiresAt > Date.now() ? 'Active' : 'Expired' }
  }),
  SubmitMicroblinkVerification: forSession(({ player, body }) => {
    const result = judge(getPictures(body))
    if (result.outcome === 'Accepted') takeIdentity(player)
    return { result }
  }),
}
