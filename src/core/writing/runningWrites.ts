import { create } from 'zustand'
import { onLoginEnd } from '@/login/loginEnd'

/** What a write changes, such as `['freeSpins', 5]`. */
export type WriteName = readonly [subject: string, ...ids: (string | number)[]]

type RunningWrite = { input: unknown }

const useRunningWrites = create<Partial<Record<string, RunningWrite>>>()(() => ({}))
// A write that is still under way must not keep the next player from making the same change.
onLoginEnd(() => useRunningWrites.setState({}, true))

const toKey = (name: WriteName) => name.join('/')

/** Reserves the name. Returns a function that frees it again, or nothing if another write has reserved it. */
export function beginWrite(name: WriteName, input?: unknown) {
  const key = toKey(name)
  if (useRunningWrites.getState()[key]) return undefined
  const write = { input }
  useRunningWrites.setState({ [key]: write })
  return () =>
    useRunningWrites.setState(
      writes => Object.fromEntries(Object.entries(writes).filter(([, other]) => other !== write)),
      true,
    )
}

/** Whether a write of this name is under way, for what acts outside of screens. */
export const isWriteRunning = (name: WriteName) => !!useRunningWrites.getState()[toKey(name)]

/** Whether a part of what the name stands for is being changed. */
export const useIsPartRunning = (name: WriteName) =>
  useRunningWrites(writes => Object.keys(writes).some(key => key.startsWith(`${toKey(name)}/`)))

/** The write of this name that is under way, wherever it was started, with what it sends. */
export const useRunningWrite = <Input>(name: WriteName) =>
  useRunningWrites(writes => writes[toKey(name)]) as { input: Input } | undefined
