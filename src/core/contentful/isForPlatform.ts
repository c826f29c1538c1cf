import { EPlatformType } from '@/base/enums'

/** Whether an entry is meant for this app; one without platforms is for all. */
export function isForPlatform(platforms: (string | null)[] | null | undefined) {
  const named = platforms?.filter(Boolean) ?? []
  return !named.length || named.includes(EPlatformType.AndroidApp)
}
