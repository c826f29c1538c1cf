import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native-unistyles'
import { illustrationsBankVerification } from '@/common/assets'
import { Button } from '@/design-system/atoms/Button'
import { Image } from '@/design-system/atoms/Image'
import { Card } from '@/design-system/components/Card'
import { useTranslation } from '@/i18n/useTranslation'
import { PerksCheckList } from '../methods/PerksCheckList'

/** Leads to the bank's own page, on which the player lets it confirm the accounts. */
export function AutomaticSystemVerificationActionCard() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  return (
    <Card enableGutters contentContainerStyle={styles.card}>
      <Card.Title>{t('profile.verifications.bankAccount.verifyWithBankTitle')}</Card.Title>
      <Image
        source={illustrationsBankVerification}
        width={205}
        height={202}
        resizeMode="contain"
        style={styles.picture}
      />
      <PerksCheckList
        perks={[
          t('profile.verifications.bankAccount.instantlyVerifiedText'),
          t('profile.verifications.bankAccount.easyToUseText'),
          t('profile.verifications.bankAccount.extraSecureText'),
        ]}
      />
      <Button
        title={t('profile.verifications.bankAccount.verifyWithBankButton')}
        onPress={() => navigation.navigate('BankAccountVerificationWithBank')}
      />
    </Card>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  card: { gap: gridSize(2) },
  picture: { alignSelf: 'center', maxWidth: '70%' },
}))
