import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { useParams } from '@/core/screens/useParams'
import { Button } from '@/design-system/atoms/Button'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { Link } from '@/design-system/components/Link'
import { Note } from '@/design-system/components/Note'
import { IconSource } from '@/design-system/icons'
import { TaggedText } from '@/i18n/TaggedText'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetCurrentDomicileVerificationHook } from '@/store/api/verifications'
import { isVerified } from '@/store/helpers/isVerified'
import { returnFromOutsideCheck } from '../outsideChecks'
import { DomicileRow } from './DomicileRow'
import type { DomicileVerification } from './DomicileVerification'
import { useIdinAddressVerification } from './useIdinAddressVerification'

/** The address check by the player's bank. */
export function IdinVerificationInfo({ domicile, status }: DomicileVerification) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { isIdinReturn } = useParams('AddressVerification') ?? {}
  const { verifyAddress, isRunning, isBusy, isMismatch } = useIdinAddressVerification()
  const readAddress = useGetCurrentDomicileVerificationHook()

  /** The back end asks the bank for the outcome once more, without a press. */
  const complete = useEffectEvent(async (isReturn: string) => {
    const isExpected = await returnFromOutsideCheck('idin', readAddress)
    if (isExpected === undefined) return
    navigation.setParams({ isIdinReturn: undefined })
    if (isExpected && status !== 'Verified') void verifyAddress(isReturn)
  })
  useEffect(() => {
    // The reads after the way to the bank may have waited for the player's return, and until then nothing can be sent.
    if (isIdinReturn && !isRunning) void complete(isIdinReturn)
  }, [isIdinReturn, isRunning])

  return (
    <Card enableGutters contentContainerStyle={styles.card}>
      {isMismatch && !isVerified(status) && <MismatchNote />}
      <Typography.Display5 style={styles.title}>{t('profile.verifications.address.idin.title')}</Typography.Display5>
      <IconSvg source={IconSource.Idin} size={64} style={styles.logo} />
      {!isVerified(status) && (
        <Typography.Display6>{t('profile.verifications.address.idin.description')}</Typography.Display6>
      )}
      <DomicileRow title={t('profile.verifications.address.idin.currentAddressTitle')} domicile={domicile} />
      {isVerified(status) ? (
        <Note
          variant="success"
          title={t('profile.verifications.address.idin.verifiedNoteTitle')}
          description={t('profile.verifications.address.idin.verifiedNoteBody')}
        />
      ) : (
        <Button
          title={t('profile.verifications.address.idin.verifyNowButton')}
          loading={isBusy || !!isIdinReturn}
          onPress={() => verifyAddress(undefined)}
        />
      )}
    </Card>
  )
}

function MismatchNote() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const toAddress = (text: string) => (
    <Link typeStyle="subtitle1" style={styles.warning} onPress={() => navigation.navigate('UpdateAddress')}>
      {text}
    </Link>
  )
  return (
    <Note variant="warning" title={t('profile.verifications.address.idin.mismatchNoteTitle')}>
      <Typography.Subtitle1 style={styles.warning}>
        <TaggedText textKey="profile.verifications.address.idin.mismatchNoteBody" tags={{ a: toAddress }} />
      </Typography.Subtitle1>
    </Note>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  card: { gap: gridSize(2) },
  title: { fontWeight: 'bold' },
  logo: { alignSelf: 'center' },
  warning: { color: color.text['warning-secondary'] },
}))
