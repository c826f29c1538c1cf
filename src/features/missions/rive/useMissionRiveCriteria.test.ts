import { renderHook, waitFor } from '@testing-library/react-native'
import type { RiveHandle, RiveInstance, RiveList } from '@/platform/RiveView.types'
import { useMissionRiveCriteria } from './useMissionRiveCriteria'

type FakeInstance = RiveInstance & { name: string; items: RiveInstance[]; isDisposed: boolean }

/** As on the phone: every step of a list takes its time, and one that is in use must not be freed. */
function createAnimation(known = ['Criteria', 'Tier']) {
  const created: FakeInstance[] = []
  function createInstance(name: string) {
    const items: RiveInstance[] = []
    const list: RiveList = {
      getLengthAsync: async () => items.length,
      addInstanceAsync: async instance => void items.push(instance),
      removeInstanceAtAsync: async index => void items.splice(index, 1),
    }
    const instance: FakeInstance = {
      name,
      items,
      isDisposed: false,
      listProperty: () => list,
      dispose() {
        expect(main.items).not.toContain(instance)
        instance.isDisposed = true
      },
    }
    created.push(instance)
    return instance
  }
  const main = createInstance('main')
  const view: RiveHandle = {
    instance: main,
    createInstance: async name => {
      if (!known.includes(name)) throw new Error(name)
      return createInstance(name)
    },
  }
  return { view, main, created }
}

type Props = { view?: RiveHandle; counts: number[] }
const render = (initialProps: Props) =>
  renderHook(({ view, counts }: Props) => useMissionRiveCriteria(view, counts), { initialProps })

test('criteria and tiers are put into the animation, and made anew only when their number changes', async () => {
  const { view, main, created } = createAnimation()
  const { result, rerender } = render({ view, counts: [2, 0] })
  await waitFor(() => expect(result.current.cards).toHaveLength(2))
  const first = result.current.cards
  expect(main.items).toEqual(first?.map(({ criterion }) => criterion))
  expect(first?.map(({ criterion }) => (criterion as FakeInstance).items.length)).toEqual([2, 0])

  rerender({ view, counts: [2, 0] })
  expect(result.current.cards).toBe(first)

  rerender({ view, counts: [2, 1] })
  expect(result.current.cards).toBeUndefined()
  await waitFor(() => expect(result.current.cards).toHaveLength(2))
  expect(main.items).toEqual(result.current.cards?.map(({ criterion }) => criterion))
  expect(created.filter(({ isDisposed }) => isDisposed)).toHaveLength(4)
})

test('a file that cannot hold them says so, and an animation that has gone is left alone', async () => {
  const { result, rerender } = render({ view: createAnimation(['Criteria']).view, counts: [1] })
  await waitFor(() => expect(result.current.isBroken).toBe(true))

  const { view, main, created } = createAnimation()
  rerender({ view, counts: [1] })
  await waitFor(() => expect(result.current.cards).toHaveLength(1))
  const steps = jest.spyOn(main, 'listProperty')
  // When the view goes, its list goes too.
  main.items = []
  rerender({ view: undefined, counts: [1] })
  await waitFor(() => expect(created.filter(({ isDisposed }) => isDisposed)).toHaveLength(2))
  expect(steps).not.toHaveBeenCalled()
})
