import { useGetCountries } from '@/store/api/general'

/** Those that the back end knows; one without a code could not be chosen. */
export const useCountries = () =>
  useGetCountries({ query: { staleTime: 1_000_000 } }).data?.filter(({ code }) => !!code)
