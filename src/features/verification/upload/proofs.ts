/** How the back end describes what players have sent to prove something. */
export type Proofs = { isUnderReview: boolean; documentCount: number }

/** Whether another proof has arrived by now. The staff may change any other status without one. */
export const hasArrived = (before: Proofs, now: Proofs) =>
  now.documentCount > before.documentCount || (now.isUnderReview && !before.isUnderReview)
