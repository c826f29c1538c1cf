import { useQuery } from '@tanstack/react-query'
import { createLogger } from '@/base/createLogger'
import { viaOrigin } from '@/platform/outside'

const logger = createLogger('📝 Service Contract')

/** The document lies on a web server of its own: it gets none of the headers that the back end needs. */
async function download(address: string | undefined, signal: AbortSignal) {
  if (!address) throw new Error('The contract has no address.')
  try {
    const response = await fetch(viaOrigin(address), { signal })
    if (!response.ok) throw new Error('Failed to fetch content.')
    return await response.text()
  } catch (error) {
    if (!signal.aborted) logger.error('Error fetching service contract content:', error)
    throw error
  }
}

/** The text of a contract, as HTML without a page around it. */
export const useGetServiceContractContent = (address: string | undefined, enabled: boolean) =>
  useQuery({
    queryKey: ['service-contract-content', address],
    queryFn: ({ signal }) => download(address, signal),
    enabled,
    retry: false,
    networkMode: 'always',
  })
