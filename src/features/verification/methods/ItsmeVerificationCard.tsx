import { useWindowDimensions } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ItsmeButton } from '@/common/account/ItsmeButton'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Card } from '@/design-system/components/Card'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import { PerksCheckList } from './PerksCheckList'

/** Verifies the identity or the address by the player's itsme account. */
export function ItsmeVerificationCard({ keyPrefix }: { keyPrefix: 'identity' | 'address' }) {
  const { t } = useTranslation()
  const { width } = useWindowDimensions()
  return (
    <Card enableGutters>
      <Card.Title>{t(`profile.verifications.${keyPrefix}.itsmeCardTitle`)}</Card.Title>
      <IconSvg source={IconSource.ItsmeApp} size={Math.min(160, width * 0.7)} style={styles.picture} />
      <PerksCheckList
        perks={[
          t(`profile.verifications.${keyPrefix}.instantlyVerifiedText`),
          t(`profile.verifications.${keyPrefix}.easyToUseText`),
          t(`profile.verifications.${keyPrefix}.extraSecureText`),
        ]}
        iconSource={IconSource.ItsmeCheckbox}
        style={styles.perks}
      />
      <ItsmeButton title={t(`profile.verifications.${keyPrefix}.verifyWithItsmeButton`)} />
    </Card>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  picture: { alignSelf: 'center' },
  perks: { marginVertical: gridSize(3) },
}))
