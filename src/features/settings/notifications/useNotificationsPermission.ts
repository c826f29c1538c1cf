import { useEffect, useState } from 'react'
import { useAppState } from '@/core/session/presence/useAppState'
import { openAppSettings } from '@/platform/openAppSettings'
import type { PermissionStatus } from '@/platform/permissions'
import { pushPermission } from '@/platform/pushPermission'

/** Whether the device shows the app's messages, also after a visit to its settings, and the way to change that. */
export function useNotificationsPermission() {
  const isActive = useAppState() === 'active'
  const [permission, setPermission] = useState<PermissionStatus>()

  useEffect(() => {
    if (!isActive) return
    let isCurrent = true
    pushPermission.check().then(
      status => isCurrent && setPermission(status),
      () => isCurrent && setPermission('unavailable'),
    )
    return () => {
      isCurrent = false
    }
  }, [isActive])

  /** Only what was never decided can be asked for; the rest is up to the device's settings. */
  async function request() {
    if (permission === 'denied') {
      const answer = await pushPermission.request().catch(() => 'unavailable' as const)
      setPermission(answer)
      if (answer !== 'blocked') return
    }
    await openAppSettings()
  }
  return { isLoading: !permission, permission, request }
}
