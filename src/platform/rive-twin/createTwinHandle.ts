import type { RiveEvent, RiveHandle } from '../RiveView.types'
import { createTwinInstance, type TwinInstance } from './createTwinInstance'
import type { RiveTwinFile } from './RiveTwin.types'
import type { SeenValues } from './twinWords'

/** What is on screen at one moment. A paused animation keeps it, whatever the app writes meanwhile. */
export type Stage = {
  /** The values that a part can name: those of the nearest instance hide others of the same name. */
  seen: SeenValues
  /** The instances around a part, the nearest one last. */
  around: readonly TwinInstance[]
  isPlaying: boolean
  report: (event: RiveEvent) => void
}

/** An instance as drawn; its lists hold frames in turn. */
export type Frame = { instance: TwinInstance; values: SeenValues }

const getFrame = (instance: TwinInstance): Frame => ({
  instance,
  values: Object.fromEntries(
    Object.entries(instance.getValues()).map(([name, value]) => [
      name,
      Array.isArray(value) ? value.map(getFrame) : value,
    ]),
  ),
})

export function createTwinHandle(file: RiveTwinFile, autoPlay: boolean, show: (stage: Stage) => void): RiveHandle {
  let isPlaying = autoPlay
  let isDue = false
  const listeners = new Set<(event: RiveEvent) => void>()
  const report = (event: RiveEvent) => listeners.forEach(listener => setTimeout(() => listener(event)))
  const draw = () => {
    isDue = false
    show({ seen: getFrame(main).values, around: [main], isPlaying, report })
  }
  const drawSoon = () => {
    if (!isPlaying || isDue) return
    isDue = true
    queueMicrotask(draw)
  }
  const main = createTwinInstance(file.viewModel ?? file.inputs ?? {}, drawSoon)
  for (const [trigger, changes] of Object.entries(file.reactions ?? {}))
    main.instance.triggerProperty?.(trigger)?.addListener(() => main.set(changes))

  async function setPlaying(next: boolean) {
    if (isPlaying === next) return
    isPlaying = next
    draw()
  }
  const findInput = (name: string, path?: string) => {
    if (!file.inputs || path !== file.nestedArtboard || !main.has(name)) throw new Error(`No input ${path}/${name}`)
    return main
  }
  const setInput = (name: string, value: string | number | boolean, path?: string) =>
    findInput(name, path).set({ [name]: value })

  draw()
  return {
    instance: file.viewModel && main.instance,
    createInstance: async name => {
      const model = file.viewModels?.[name]
      if (!model) throw new Error(`The animation has no view model ${name}`)
      return createTwinInstance(model, drawSoon).instance
    },
    play: () => setPlaying(true),
    pause: () => setPlaying(false),
    onEventListener: listener => void listeners.add(listener),
    removeEventListeners: () => listeners.clear(),
    setNumberInputValue: setInput,
    setBooleanInputValue: setInput,
    setTextRunValue: setInput,
    triggerInput: (name, path) => findInput(name, path).fire(name),
  }
}
