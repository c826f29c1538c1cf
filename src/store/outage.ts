/**
 * The error of a call that got no answer: the back end may still have done what was asked. It has the members of the
 * answer's body, but unlike a refusal it is an error.
 */
export class Outage extends Error {
  constructor(body: unknown) {
    super(typeof body === 'string' ? body : undefined)
    if (typeof body === 'object') Object.assign(this, body)
  }
}

/** An error that would come again if the request were repeated: a refusal, or a request that could not be sent. */
export class RefusalError extends Error {}

/** A request that never left the device. Asked again it may go through. */
export class NotSentError extends Error {}

/** Whether a call failed for want of an answer: there was no connection, nobody at its end, or the answer broke off. */
export const isOutage = (error: unknown) => error instanceof Error && !(error instanceof RefusalError)

/** Whether a request may have reached the back end although nobody answered it. */
export const mayHaveArrived = (error: unknown) => isOutage(error) && !(error instanceof NotSentError)
