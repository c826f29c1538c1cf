import { mapRead } from '@/core/reading/mapRead'
import { useGetCountries } from '@/store/api/general'

/** Those that the back end knows; one without a code could not be chosen. */
export const useCountries = () =>
  mapRead(useGetCountries({ query: { staleTime: 1_000_000 } }), countries => countries.filter(({ code }) => !!code))
