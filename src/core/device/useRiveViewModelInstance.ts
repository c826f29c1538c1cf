import { useState } from 'react'
import type { RiveHandle, RiveInstance } from '@/platform/RiveView.types'

/**
 * An animation and the values by which the app talks to it. Spread `riveFile` into a `RiveView`,
 * which loads and releases the file; the instance is there as soon as it has loaded.
 */
export function useRiveViewModelInstance(source?: string | null, artboard?: string) {
  const [loaded, setLoaded] = useState<{ source: string; instance?: RiveInstance }>()
  if (!source) return { riveFile: undefined, instance: undefined }

  const onChange = (handle?: RiveHandle) => setLoaded(handle && { source, instance: handle.instance })
  return {
    riveFile: { source, artboard, onChange },
    instance: loaded?.source === source ? loaded.instance : undefined,
  }
}
