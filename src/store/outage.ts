/**
 * What a call rejects with that nobody has answered: the back end may have done what it asked for. It has the members of
 * the answer's body, but unlike a refusal it is an error.
 */
export class Outage extends Error {
  constructor(body: unknown) {
    super(typeof body === 'string' ? body : undefined)
    if (typeof body === 'object') Object.assign(this, body)
  }
}

/** A refusal that comes as an error, or what was never sent: asked again, the answer would be the same. */
export class RefusalError extends Error {}

/** Whether a call failed for want of an answer: there was no connection, nobody at its end, or the answer broke off. */
export const isOutage = (error: unknown) => error instanceof Error && !(error instanceof RefusalError)
