import { createContext } from 'react'

/** Tells the screen that a step has failed: the animation may wait for its answer for ever, and has to start over. */
export const MissionFailed = createContext(() => {})
