import { useEffect } from 'react'
import { useGetGameToJackpotMapHook } from '@/store/api/jackpots'
import { useGameJackpotsStore } from './useGameJackpotsStore'

/** Lets the game cards read their jackpots. */
export function useJackpotStoreInit() {
  const fetchJackpots = useGetGameToJackpotMapHook()

  useEffect(() => {
    useGameJackpotsStore.getState().setFetchFn(query => fetchJackpots(query))
  })
}
