import { UntilEnd } from '@/common/promotions/countdown/UntilEnd'
import { TextTimer } from '@/design-system/components/TextTimer'
import type { UnixSeconds } from '@/store/records/common'

/** The time left as the value of a details row. */
export const PromotionDetailsTimer = ({ endsAt }: { endsAt: UnixSeconds }) => (
  <UntilEnd endsAt={endsAt}>
    <TextTimer hideIcon size="m" state="warning" date={endsAt * 1000} />
  </UntilEnd>
)
