import { useGetCountries } from '@/store/api/general'

export const useCountries = () => useGetCountries({ query: { staleTime: 1_000_000 } }).data
