import type { ReactNode } from 'react'
import { ErrorBoundary } from '@/core/ErrorBoundary'

const leaveOut = () => null

/** An entry of the editors that can't be drawn leaves its place, not the page. */
export const EntryBoundary = ({ entry, children }: { entry: object; children: ReactNode }) => (
  <ErrorBoundary content={entry} renderFallback={leaveOut}>
    {children}
  </ErrorBoundary>
)
