type Prompt = {
  /** It blocks the app, or the licence asks for it: it opens at once, over anything. */
  isUrgent?: boolean
}

/** Everything that opens without a press, the weightiest first. */
const prompts = {
  autoLogout: { isUrgent: true },
  inactivity: { isUrgent: true },
  sessionLimit: { isUrgent: true },
  limitOverview: { isUrgent: true },
  sessionRecap: { isUrgent: true },
  consent: {},
  onboarding: {},
  notifications: {},
  liveMessages: {},
  lowBalance: {},
} satisfies Record<string, Prompt>

export type PromptKind = keyof typeof prompts

const kinds = Object.keys(prompts) as PromptKind[]
const isUrgent = (kind: PromptKind) => !!(prompts[kind] as Prompt).isUrgent

/** When each prompt that waits may open at the earliest, in milliseconds. */
export type WaitingPrompts = Partial<Record<PromptKind, number>>

/**
 * The prompt whose turn it is. What isn't urgent leaves games, payments, sheets and other messages alone, and gives way to
 * weightier ones that are still to come.
 */
export function getNextPrompt(waiting: WaitingPrompts, isOccupied: boolean, now: number): PromptKind | undefined {
  const isDue = (kind: PromptKind) => waiting[kind]! <= now
  const inOrder = kinds.filter(kind => waiting[kind] !== undefined)
  const urgent = inOrder.filter(isUrgent)
  if (urgent.length) return urgent.find(isDue)
  const [weightiest] = inOrder
  return weightiest && !isOccupied && isDue(weightiest) ? weightiest : undefined
}
