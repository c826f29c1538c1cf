import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import type { EVerificationStatus } from '@/base/enums'
import { Stamp } from '@/design-system/atoms/Stamp'
import { IconSource } from '@/design-system/icons'
import type { StatusVariant } from '@/design-system/StatusVariant'
import { findTextKey, useTranslation } from '@/i18n/useTranslation'

type VerificationBadgeProps = {
  status?: EVerificationStatus | null
  isDisabled?: boolean
  containerStyle?: StyleProp<ViewStyle>
  labelStyle?: StyleProp<TextStyle>
}

const verified: Look = { type: 'success', icon: IconSource.SuccessFilled }
const rejected: Look = { type: 'error', icon: IconSource.ErrorFilled }

type Look = { type: StatusVariant; icon: IconSource }
const looks: Record<EVerificationStatus, Look> = {
  Unverified: { type: 'warning', icon: IconSource.InfoFilled },
  Verified: verified,
  VerifiedByDeposit: verified,
  VerifiedByItsMe: verified,
  WaitingForApproval: { type: 'info', icon: IconSource.PendingFilled },
  NeedsVerification: rejected,
  Declined: rejected,
}

/** How far a verification has come: of the player's identity, an account or a file. */
export function VerificationBadge({ status, isDisabled = false, ...styles }: VerificationBadgeProps) {
  const { t } = useTranslation()
  const key = findTextKey('profile.verifications.verificationStatus', status)
  if (!status || !key) return null

  const look: Partial<Look> = looks[status] ?? {}
  return <Stamp {...look} type={isDisabled ? 'disabled' : look.type} label={t(key)} {...styles} />
}
