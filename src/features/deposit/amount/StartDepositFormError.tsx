import type { StyleProp, TextStyle } from 'react-native'
import { openFromSheet } from '@/core/links/openFromSheet'
import { useLicence } from '@/core/settings/useLicence'
import { Button } from '@/design-system/atoms/Button'
import { FormError } from '@/design-system/components/FormError'
import { Link } from '@/design-system/components/Link'
import { useAnnouncement } from '@/design-system/hooks/useAnnouncement'
import { TaggedText } from '@/i18n/TaggedText'
import { useTranslation } from '@/i18n/useTranslation'
import { getReason } from '@/store/helpers/getReason'
import { getStartDepositErrorKey, type StartDepositFailure } from '../methods/depositRefusals'
import { useDepositRefusalAction } from '../methods/useDepositRefusalAction'
import { useRefusedMethodNames } from '../methods/useRefusedMethodNames'

/** Why a deposit could not start, with the way to what the player can do about it. */
export function StartDepositFormError({ style, ...failure }: StartDepositFailure & { style?: StyleProp<TextStyle> }) {
  const { getPieces } = useTranslation()
  const { limitsUnverifiedDeposits } = useLicence()
  const values = useRefusedMethodNames(failure.depositMethod)
  const wayOut = useDepositRefusalAction(getReason(failure.error))
  const textKey = getStartDepositErrorKey(failure, limitsUnverifiedDeposits)
  const pieces = textKey ? getPieces(textKey, values) : []
  useAnnouncement(pieces.map(({ text }) => text).join(''))
  if (!textKey) return null

  const linkTo = (name: 'DepositLimits' | 'IdentityVerification') => (text: string) => (
    <Link typeStyle="subtitle1" onPress={() => openFromSheet(name)}>
      {text}
    </Link>
  )
  return (
    <>
      <FormError style={style}>
        <TaggedText
          textKey={textKey}
          values={values}
          tags={{ 0: linkTo('DepositLimits'), 1: linkTo('IdentityVerification') }}
        />
      </FormError>
      {wayOut && <Button type="secondary" title={wayOut.label} onPress={wayOut.action} />}
    </>
  )
}
