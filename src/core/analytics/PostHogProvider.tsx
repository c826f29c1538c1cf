import { PostHogProvider as ClientProvider } from 'posthog-react-native'
import type { ReactNode } from 'react'
import { postHog } from './postHog'

/** Screens are reported by the navigation container, so the client captures none itself. */
export function PostHogProvider({ children }: { children: ReactNode }) {
  if (!postHog) return children
  return (
    <ClientProvider client={postHog} autocapture={{ captureScreens: false }}>
      {children}
    </ClientProvider>
  )
}
