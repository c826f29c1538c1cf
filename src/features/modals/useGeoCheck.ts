import { useQuery } from '@tanstack/react-query'
import { config } from '@/brands/config'

export type GeoCheck = { country: string; ip_address: string }

export const getGeoCheckQueryKey = () => ['/geocheck']

/** Where the player's connection comes from. Asked outside the request function, so that it is answered during maintenance too. */
export const useGeoCheck = () =>
  useQuery({
    queryKey: getGeoCheckQueryKey(),
    queryFn: async ({ signal }): Promise<GeoCheck> => {
      const response = await fetch(`${config.API_BASE_URL}/geocheck`, {
        headers: { Accept: 'application/json' },
        signal,
      })
      if (!response.ok) throw new Error('Failed to fetch geocheck data')
      return response.json()
    },
  })
