/**
 * What may be in the way: a page to play on, such as a game; an outside page that takes a payment or a proof; any other
 * step of these, a sheet or a message; or a screen that closes the app to the player for a while.
 */
export type Obstacle = 'page' | 'payment' | 'task' | 'block'

const ANYTHING: Obstacle[] = ['page', 'payment', 'task', 'block']
const ALL_BUT_BLOCKS: Obstacle[] = ['page', 'payment', 'task']

/** Everything that opens without a press, the weightiest first, and what each may cover. */
const prompts = {
  update: ANYTHING,
  maintenance: ANYTHING,
  accountState: ANYTHING,
  // Games say themselves that they are offline, and go on while the app keeps quiet.
  noConnection: ['payment', 'task', 'block'],
  // Going on from there closes all that is open.
  tooManyRequests: ['task', 'block'],
  // Without it the back end refuses what the others would show, the limits first of all.
  consent: ['page', 'task'],
  // What the licence asks for.
  autoLogout: ANYTHING,
  inactivity: ANYTHING,
  sessionLimit: ANYTHING,
  gamingSession: ANYTHING,
  balanceLimit: ANYTHING,
  // Its figures come once the app is open again.
  limitOverview: ALL_BUT_BLOCKS,
  sessionRecap: ANYTHING,
  // A pressed link or push message: above a screen that closes the app it would hold up the end of it.
  link: ALL_BUT_BLOCKS,
  onboarding: [],
  notifications: [],
  toasts: [],
  liveMessages: [],
  liveToasts: [],
  lowBalance: [],
} satisfies Record<string, Obstacle[]>

export type PromptKind = keyof typeof prompts

const kinds = Object.keys(prompts) as PromptKind[]

/** When each prompt that waits may open at the earliest, in milliseconds. */
export type WaitingPrompts = Partial<Record<PromptKind, number>>

export const canCover = (kind: PromptKind, obstacles: readonly Obstacle[]) =>
  obstacles.every(obstacle => (prompts[kind] as Obstacle[]).includes(obstacle))

/**
 * The prompt whose turn it is. What may cover nothing opens one after the other, and gives way to weightier ones that are
 * still to come.
 */
export function getNextPrompt(waiting: WaitingPrompts, obstacles: readonly Obstacle[], now: number) {
  const inOrder = kinds.filter(kind => waiting[kind] !== undefined)
  return inOrder.find(
    (kind, index) => waiting[kind]! <= now && canCover(kind, obstacles) && (index === 0 || prompts[kind].length > 0),
  )
}
