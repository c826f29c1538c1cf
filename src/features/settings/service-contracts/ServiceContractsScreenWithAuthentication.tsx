import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native-unistyles'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { ContentColumn } from '@/common/layout/ContentColumn'
import { ReadContent } from '@/common/reads/ReadContent'
import { mapRead } from '@/core/reading/mapRead'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Button } from '@/design-system/atoms/Button'
import { Text } from '@/design-system/atoms/Text'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetSignedServiceContracts } from '@/store/api/service-contracts'
import { getTranslation } from '@/store/helpers/getTranslation'
import { ContractHeading } from './ContractHeading'
import { ContractVersionRow } from './ContractVersionRow'

export const ServiceContractsScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <ServiceContractsScreen />
  </UserAuthenticationWrapper>
)

/** The contracts that the player has signed. */
function ServiceContractsScreen() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { appLanguage } = useAppLanguage()
  const contracts = mapRead(useGetSignedServiceContracts(), ({ userContracts = [] }) => userContracts)

  return (
    <SafeAreaScrollView>
      <ContentColumn>
        <Typography.Display3 role="heading" style={styles.title}>
          {t('profile.settings.serviceContracts.serviceContractsTitle')}
        </Typography.Display3>
        <Text.CaptionBold>{t('profile.settings.serviceContracts.serviceContractsDescription')}</Text.CaptionBold>
        <ReadContent read={contracts} loader={<ActivityIndicator />}>
          {signed =>
            signed.map(({ serviceContractId, serviceContractName: names, latestSignedVersion }) => {
              const serviceContractName = getTranslation(names, appLanguage)
              return (
                <Card key={serviceContractId} enableGutters contentContainerStyle={styles.card}>
                  <ContractHeading name={serviceContractName} signDate={latestSignedVersion?.signDate} />
                  {latestSignedVersion?.version && <ContractVersionRow version={latestSignedVersion.version} />}
                  <Button
                    mini
                    type="secondary"
                    iconLeft={IconSource.ReadCvLogo}
                    title={t('profile.settings.serviceContracts.showHistoryLink')}
                    onPress={() =>
                      navigation.navigate('ServiceContractsHistory', { serviceContractId, serviceContractName })
                    }
                  />
                </Card>
              )
            })
          }
        </ReadContent>
      </ContentColumn>
    </SafeAreaScrollView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  title: { fontWeight: 'bold' },
  card: { gap: gridSize() },
}))
