import { useState } from 'react'

/** Whether the picture at an address is there. Words in front of it take their colour from that. */
export function useArrival(address: string | null | undefined) {
  const [arrived, setArrived] = useState<string>()
  return { hasArrived: !!address && arrived === address, onLoad: () => setArrived(address ?? undefined) }
}
