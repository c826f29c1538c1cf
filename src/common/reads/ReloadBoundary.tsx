import { useQueryClient } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { ErrorBoundary } from '@/core/ErrorBoundary'
import { readAnew } from '@/core/reading/readAnew'

type ReloadBoundaryProps = { children: ReactNode; renderFailure: (reload: () => Promise<void>) => ReactNode }

/** What breaks its content stays inside; the reload reads everything anew before it draws again. */
export function ReloadBoundary({ children, renderFailure }: ReloadBoundaryProps) {
  const client = useQueryClient()
  return (
    <ErrorBoundary renderFallback={reset => renderFailure(() => readAnew(client).then(reset))}>
      {children}
    </ErrorBoundary>
  )
}
