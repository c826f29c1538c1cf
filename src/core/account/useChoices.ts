import { type QueryKey, useQueryClient } from '@tanstack/react-query'
import { useWrite, type Write } from '@/core/writing/useWrite'
import { onLoginEnd } from '@/login/loginEnd'
import { writeOptimistically } from '@/store/helpers/writeOptimistically'

type Id = string | number
/** What is on its way to the back end, and what has to wait for that. */
type Queue = { sent: Set<Id>; waiting: Map<Id, unknown> }

const queues = new Map<string, Queue>()
// What waits belongs to the player who chose it.
onLoginEnd(() => queues.clear())

type ChoicesOptions<Choice, Data> = Pick<Write<Choice[], unknown>, 'lookUp' | 'toastId' | 'refusal'> & {
  /** Names what the choices change. */
  subject: string
  /** The read that shows them. */
  queryKey: QueryKey
  /** What that read will answer. */
  change: (data: Data, choices: readonly Choice[]) => Data
  send: (choices: Choice[]) => Promise<unknown>
}

/**
 * For switches and the like: what the player chooses shows and is sent at once, and changes back if that fails. The last
 * word counts, so another choice of the same thing goes out after the one on its way.
 */
export function useChoices<Choice extends { id: Id }, Data>(options: ChoicesOptions<Choice, Data>) {
  const { subject, queryKey, change, send, ...texts } = options
  const client = useQueryClient()
  const show = (choices: readonly Choice[]) =>
    client.setQueriesData<Data>({ queryKey }, data => data && change(data, choices))

  /** While other choices are being sent, an answer would not contain them yet. */
  const refresh = (own = 0) =>
    (queues.get(subject)?.sent.size ?? 0) > own ? undefined : client.invalidateQueries({ queryKey })

  const { run, isRunning } = useWrite({
    ...texts,
    changes: [subject],
    getPart: (choices: Choice[]) => choices.map(({ id }) => id).join(),
    run: choices =>
      writeOptimistically(
        client,
        queryKey,
        (data: Data) => change(data, choices),
        () => send(choices),
      ),
    // If the next choice fails, it changes back to this one.
    onSuccess: (_, choices) => show(choices),
    onFailure: (_, choices) => void refresh(choices.length),
    // At once, while this one still counts as being sent, an answer may not contain it: the back end's copies lag behind.
    refresh: () => refresh(),
  })

  /** Takes from the queue what can go out now. */
  function take({ sent, waiting }: Queue) {
    const choices = ([...waiting.values()] as Choice[]).filter(({ id }) => !sent.has(id))
    for (const { id } of choices) {
      waiting.delete(id)
      sent.add(id)
    }
    return choices
  }

  async function sendWaiting(queue: Queue) {
    for (let choices = take(queue); choices.length > 0; choices = take(queue)) {
      await run(choices)
      if (queues.get(subject) !== queue) return
      for (const { id } of choices) queue.sent.delete(id)
    }
  }

  function choose(choices: Choice[]) {
    const queue = queues.get(subject) ?? { sent: new Set(), waiting: new Map() }
    queues.set(subject, queue)
    for (const choice of choices) queue.waiting.set(choice.id, choice)
    const later = choices.filter(({ id }) => queue.sent.has(id))
    if (later.length) show(later)
    void sendWaiting(queue)
  }
  return { choose, isRunning }
}
