/**
 * What a read rejects with that the back end could not answer, though it was repeated. It has the members of the answer's
 * body, but unlike a refusal it is an error.
 */
export class Outage extends Error {
  constructor(body: unknown) {
    super(typeof body === 'string' ? body : undefined)
    if (typeof body === 'object') Object.assign(this, body)
  }
}

/** A refusal that comes as an error: asked again, the answer would be the same. */
export class RefusalError extends Error {}

/** Whether a read failed for want of an answer: there was no connection, or nobody at its end. */
export const isOutage = (error: unknown) => error instanceof Error && !(error instanceof RefusalError)
