import { StyleSheet } from 'react-native-unistyles'
import { illustrationsItsmeIdentity } from '@/common/assets'
import { Image } from '@/design-system/atoms/Image'
import { Card } from '@/design-system/components/Card'
import { useTranslation } from '@/i18n/useTranslation'
import { DomicileRow } from './DomicileRow'
import type { DomicileVerification } from './DomicileVerification'

/** Nothing is left to do for an address that came from itsme. */
export function ItsmeDomicileVerified({ domicile }: Pick<DomicileVerification, 'domicile'>) {
  const { t } = useTranslation()
  return (
    <Card enableGutters>
      <Image source={illustrationsItsmeIdentity} width={160} height={160} resizeMode="contain" style={styles.picture} />
      <DomicileRow title={t('profile.verifications.address.addressLabel')} domicile={domicile} />
    </Card>
  )
}

const styles = StyleSheet.create({ picture: { alignSelf: 'center' } })
