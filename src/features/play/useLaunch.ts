import { type QueryKey, useQuery, type UseQueryOptions } from '@tanstack/react-query'
import { useId, useState } from 'react'
import { waitAtMost } from '@/base/time/waitAtMost'
import { mustStopPlaying } from '@/core/account/isBarredFromPlay'
import { LAUNCH_OPTIONS } from '@/store/helpers/launchOptions'
import { isGameLaunchError } from './isGameLaunchError'

/** A launch that takes longer counts as failed; its late answer is ignored. */
const PATIENCE_MS = 30_000

type Launch<Page> = Pick<UseQueryOptions<Page>, 'enabled' | 'refetchOnWindowFocus'> & {
  queryKey: QueryKey
  /** Posts the launch. An answer without a page counts as a failure. */
  launch: (request: { signal: AbortSignal }) => Promise<Page | undefined>
}

/**
 * Starts an outside page. A running page stays if a later launch fails, but not if the player must stop playing. An error
 * stays on screen while the player tries again. While there is neither a page nor an error, the page is still loading.
 */
export function useLaunch<Page>({ queryKey, launch, ...options }: Launch<Page>) {
  const id = useId()
  const [relaunches, setRelaunches] = useState(0)
  const { data, dataUpdatedAt, error, isError, isFetching, refetch } = useQuery<Page>({
    ...LAUNCH_OPTIONS,
    ...options,
    // Without a connection it fails at once: the player would wait for a game that nobody has started.
    networkMode: 'always',
    // An address may serve only once, so no launch uses the answer of another.
    queryKey: [...queryKey, id, relaunches],
    queryFn: async ({ signal }) => {
      const launched = await waitAtMost(PATIENCE_MS, launch({ signal }))
      if (!launched) throw new Error('The launch brought no page')
      return launched
    },
  })
  /** `endedAt` tells when the answer came whose page has ended. That page stays closed if the next launch gets lost. */
  const [failure, setFailure] = useState<{ error: unknown; endedAt?: number }>()
  if (isError && failure?.error !== error) {
    const isOver = isGameLaunchError(error) && mustStopPlaying({ isAllowedToPlay: false, ...error })
    setFailure({ error, endedAt: isOver ? dataUpdatedAt : failure?.endedAt })
  }
  const page = dataUpdatedAt === failure?.endedAt ? undefined : data

  function relaunch() {
    setFailure(undefined)
    setRelaunches(relaunches + 1)
  }

  return {
    page,
    /** Another page is on its way. It would cut off what is played on the last one meanwhile. */
    isPageOutdated: !!page && isFetching,
    failure: page ? undefined : failure,
    refetch,
    /** For the web view that shows the page. */
    view: { relaunch, isRelaunched: relaunches > 0 },
  }
}
