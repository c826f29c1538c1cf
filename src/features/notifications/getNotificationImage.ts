import type { UserNotification } from '@/store/operations/notifications'
import type { MediaReference } from '@/store/records/common'

type Argument = (MediaReference & { imageItems?: MediaReference[] }) | null

/** The notification's own picture, whichever argument brings it: alone, or in a list that may hold animations too. */
export const getNotificationImage = ({ templateArgumentsV2 }: UserNotification) =>
  (Object.values(templateArgumentsV2 ?? {}) as Argument[])
    .flatMap(argument => argument?.imageItems ?? argument ?? [])
    .find(({ imageSourcePath }) => imageSourcePath && !imageSourcePath.endsWith('.riv'))
