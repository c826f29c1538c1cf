import { createContext, type ReactNode, use } from 'react'
import { useFasttrack } from './useFasttrack'

const FasttrackNotificationsContext = createContext<ReturnType<typeof useFasttrack>>({
  auth: undefined,
  notifications: undefined,
  markAsRead: () => {},
})

/** One connection to the marketing department's service for the whole app. */
export const FasttrackNotificationsProvider = ({ children }: { children: ReactNode }) => (
  <FasttrackNotificationsContext value={useFasttrack()}>{children}</FasttrackNotificationsContext>
)

/** The shout-outs that the player has not dealt with yet, and the login to the service. */
export const useFastTrackNotifications = () => use(FasttrackNotificationsContext)
