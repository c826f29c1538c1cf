import { useEffect, useState } from 'react'
import { type Permission, permissions, type PermissionStatus } from '@/platform/permissions'

/** What the player lets the app do on the device, and how to ask for it. Nothing is known until the first check has answered. */
export function usePermission(permission?: Permission) {
  const [status, setStatus] = useState<PermissionStatus>()

  useEffect(() => {
    if (!permission) return
    let isCurrent = true
    const finish = (answer?: PermissionStatus) => isCurrent && setStatus(answer)
    permissions.check(permission).then(finish, () => finish())
    return () => {
      isCurrent = false
    }
  }, [permission])

  async function request() {
    if (!permission) return undefined
    const answer = await permissions.request(permission).catch(() => undefined)
    setStatus(answer)
    return answer
  }
  return { status, request }
}
