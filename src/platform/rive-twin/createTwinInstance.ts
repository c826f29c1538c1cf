import type { RiveInstance, RiveProperty } from '../RiveView.types'
import type { TwinChanges, TwinViewModel } from './RiveTwin.types'

export type TwinInstance = {
  instance: RiveInstance
  getValues: () => Record<string, string | number | boolean | TwinInstance[]>
  has: (name: string) => boolean
  set: (changes: TwinChanges) => void
  fire: (trigger: string) => void
}

/** An animation works on a thread of its own, so that its answers come later. */
const onItsThread = () => new Promise<void>(resolve => setTimeout(resolve))

/** The values of one instance. `tell` is called after each change. */
export function createTwinInstance(model: TwinViewModel, tell: () => void): TwinInstance {
  const { numbers = {}, booleans = {}, strings = {}, enums = {}, triggers = [], lists = [] } = model
  let values: ReturnType<TwinInstance['getValues']> = {
    ...numbers,
    ...booleans,
    ...strings,
    ...Object.fromEntries(Object.entries(enums).map(([name, options]) => [name, options[0]!])),
    ...Object.fromEntries(lists.map(name => [name, []])),
  }
  const listeners = new Map<string, Set<(value: never) => void>>()

  const report = (name: string, value?: unknown) =>
    listeners.get(name)?.forEach(listener => onItsThread().then(() => listener(value as never)))

  function addListener(name: string, listener: (value: never) => void) {
    const own = listeners.get(name) ?? new Set()
    listeners.set(name, own.add(listener))
    return () => void own.delete(listener)
  }

  function change(name: string, value: (typeof values)[string]) {
    if (values[name] === value) return
    values = { ...values, [name]: value }
    report(name, value)
    tell()
  }

  const toProperty = <Value extends string | number | boolean>(name: string, isThere: boolean) =>
    isThere
      ? ({
          set: value => change(name, value),
          addListener: listener => addListener(name, listener),
        } satisfies RiveProperty<Value>)
      : undefined

  const getItems = (name: string) => values[name] as TwinInstance[]

  const instance: RiveInstance = {
    numberProperty: name => toProperty<number>(name, name in numbers),
    booleanProperty: name => toProperty<boolean>(name, name in booleans),
    stringProperty: name => toProperty<string>(name, name in strings),
    enumProperty: name => toProperty<string>(name, name in enums),
    triggerProperty: name =>
      triggers.includes(name)
        ? { trigger: () => twin.fire(name), addListener: listener => addListener(name, listener) }
        : undefined,
    listProperty: name =>
      lists.includes(name)
        ? {
            getLengthAsync: async () => {
              await onItsThread()
              return getItems(name).length
            },
            addInstanceAsync: async item => {
              await onItsThread()
              change(name, [...getItems(name), twins.get(item)!])
            },
            removeInstanceAtAsync: async index => {
              await onItsThread()
              change(name, getItems(name).toSpliced(index, 1))
            },
          }
        : undefined,
    dispose: () => listeners.clear(),
  }

  const twin: TwinInstance = {
    instance,
    getValues: () => values,
    has: name => name in values || triggers.includes(name),
    set: changes => Object.entries(changes).forEach(([name, value]) => change(name, value)),
    fire: report,
  }
  twins.set(instance, twin)
  return twin
}

/** What lies behind the instances that the app holds. */
const twins = new WeakMap<RiveInstance, TwinInstance>()
