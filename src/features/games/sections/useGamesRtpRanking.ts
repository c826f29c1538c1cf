import { useGetGamesRtpRanking } from '@/store/api/games'

export function useGamesRtpRanking() {
  const { data, isLoading } = useGetGamesRtpRanking({ filterDeviceType: 'mobile' })
  return { data, isLoading }
}
