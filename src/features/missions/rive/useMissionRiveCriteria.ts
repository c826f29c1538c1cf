import { useEffect, useRef, useState } from 'react'
import type { RiveHandle, RiveInstance } from '@/platform/RiveView.types'
import { MissionViewModel } from './missionViewModel'

/** The instances of one criterion: its own, and one for each tier. */
export type MissionCriterionCard = { criterion: RiveInstance; tiers: RiveInstance[] }

function getList(instance: RiveInstance | undefined, name: string) {
  const list = instance?.listProperty?.(name)
  if (!list) throw new Error(`The animation has no list ${name}`)
  return list
}

/** Replaces what a list holds. Each step takes its time, and before the next one the list may be out of use. */
async function fillList(
  instance: RiveInstance | undefined,
  name: string,
  items: readonly RiveInstance[],
  isInUse = () => true,
) {
  const list = getList(instance, name)
  for (let index = (await list.getLengthAsync()) - 1; index >= 0 && isInUse(); index--)
    await list.removeInstanceAtAsync(index)
  for (const item of items) if (isInUse()) await list.addInstanceAsync(item)
}

/** All that it creates is also put into `created`, so that it can be freed even when another part fails. */
async function createCards(view: RiveHandle, tierCounts: readonly number[], created: RiveInstance[]) {
  async function create(viewModel: string) {
    const instance = await view.createInstance?.(viewModel)
    if (!instance) throw new Error('The animation is not data-bound')
    created.push(instance)
    return instance
  }
  async function createCard(tierCount: number): Promise<MissionCriterionCard> {
    const criterion = await create(MissionViewModel.CriteriaViewModel)
    const tiers = await Promise.all(Array.from({ length: tierCount }, () => create(MissionViewModel.TierViewModel)))
    await fillList(criterion, MissionViewModel.Tiers, tiers)
    return { criterion, tiers }
  }
  return Promise.all(tierCounts.map(createCard))
}

/**
 * Puts an instance for each criterion into an animation, with one for each of its tiers. They are made anew only when
 * the number of tiers changes. No cards until all are in place; `isBroken` when the file cannot hold them.
 */
export function useMissionRiveCriteria(view: RiveHandle | undefined, tierCounts: readonly number[]) {
  const [built, setBuilt] = useState<{ view: RiveHandle; counts: string; cards?: MissionCriterionCard[] }>()
  const shown = useRef<RiveHandle>(undefined)
  /** Builds and clearances wait for one another: two at once would mix their instances. */
  const queue = useRef<Promise<unknown>>(Promise.resolve())
  const counts = JSON.stringify(tierCounts)

  useEffect(() => {
    shown.current = view
    return () => {
      shown.current = undefined
    }
  }, [view])

  useEffect(() => {
    if (!view) return
    let isCancelled = false
    const created: RiveInstance[] = []
    const fillCriteria = (instances: readonly RiveInstance[]) =>
      fillList(view.instance, MissionViewModel.Criteria, instances, () => shown.current === view)
    const enqueue = (step: () => Promise<unknown>) => {
      queue.current = queue.current.then(step).catch(() => {})
    }
    const publish = (cards?: MissionCriterionCard[]) => {
      if (!isCancelled) setBuilt({ view, counts, cards })
    }

    enqueue(async () => {
      try {
        const cards = await createCards(view, JSON.parse(counts), created)
        if (isCancelled) return
        await fillCriteria(cards.map(({ criterion }) => criterion))
        publish(cards)
      } catch {
        publish()
      }
    })
    return () => {
      isCancelled = true
      // If the view is gone, its list is gone too and need not be emptied.
      enqueue(async () => shown.current === view && fillCriteria([]))
      enqueue(async () => created.forEach(instance => instance.dispose?.()))
    }
  }, [view, counts])

  const current = built?.view === view && built?.counts === counts ? built : undefined
  return { cards: current?.cards, isBroken: !!current && !current.cards }
}
