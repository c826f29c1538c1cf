import { StyleSheet } from 'react-native-unistyles'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { ContentColumn } from '@/common/layout/ContentColumn'
import { ReadContent } from '@/common/reads/ReadContent'
import { openExternal } from '@/core/links/openExternal'
import { mapRead } from '@/core/reading/mapRead'
import { useParams } from '@/core/screens/useParams'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Button } from '@/design-system/atoms/Button'
import { Text } from '@/design-system/atoms/Text'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { IconSource } from '@/design-system/icons'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetDetailedSignedServiceContract } from '@/store/api/service-contracts'
import { getTranslation } from '@/store/helpers/getTranslation'
import { ContractHeading } from './ContractHeading'
import { ContractVersionRow, getVersionText } from './ContractVersionRow'

export const ServiceContractsHistoryScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <ServiceContractsHistoryScreen />
  </UserAuthenticationWrapper>
)

/** Every version of a contract that the player has signed. */
function ServiceContractsHistoryScreen() {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { serviceContractId, serviceContractName } = useParams('ServiceContractsHistory')
  const contract = useGetDetailedSignedServiceContract(serviceContractId)

  return (
    <SafeAreaScrollView>
      <ContentColumn>
        <Typography.Display3 role="heading" style={styles.title}>
          {serviceContractName}
        </Typography.Display3>
        <Text.CaptionBold>
          {t('profile.settings.serviceContracts.serviceContractsHistoryDescription', { serviceContractName })}
        </Text.CaptionBold>
        <Card enableGutters contentContainerStyle={styles.card}>
          <ContractHeading name={serviceContractName} signDate={contract.data?.latestSignedVersion?.signDate} />
          <ReadContent
            read={mapRead(contract, ({ signedHistory = [] }) => signedHistory.flatMap(({ version = [] }) => version))}
            loader={<ActivityIndicator />}
          >
            {history =>
              history.map(version => (
                <ContractVersionRow key={getVersionText(version)} version={version}>
                  <Button
                    mini
                    type="secondary"
                    iconLeft={IconSource.ReadCvLogo}
                    title={t('profile.settings.serviceContracts.showContractLink')}
                    onPress={() => void openExternal(getTranslation(version.content, appLanguage))}
                  />
                </ContractVersionRow>
              ))
            }
          </ReadContent>
        </Card>
      </ContentColumn>
    </SafeAreaScrollView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  title: { fontWeight: 'bold' },
  card: { gap: gridSize() },
}))
