import { type DefaultOptions, QueryClient, QueryClientProvider } from '@tanstack/react-query'
import type { PropsWithChildren } from 'react'

/** A query cache for tests: it repeats no failed read, and no timer of its keeps the process open. */
export const createCache = (queries?: DefaultOptions['queries']) =>
  new QueryClient({
    defaultOptions: { queries: { retry: false, gcTime: Infinity, ...queries }, mutations: { gcTime: Infinity } },
  })

/** The `wrapper` for `render` and `renderHook`. */
export const inCache =
  (client = createCache()) =>
  ({ children }: PropsWithChildren) => <QueryClientProvider client={client}>{children}</QueryClientProvider>
