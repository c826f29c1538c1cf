import { StackActions, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ResourceType } from '@/core/contentful/resourceKeys'
import { useContentfulResourceByCodename } from '@/core/contentful/useContentfulResourceByCodename'
import { askForTurn } from '@/core/prompts/usePrompt'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { useTenantName } from '@/core/settings/useTenantName'
import { Button } from '@/design-system/atoms/Button'
import { Text } from '@/design-system/atoms/Text'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { SheetFooter } from '@/design-system/components/SheetFooter'
import { useTranslation } from '@/i18n/useTranslation'
import { rememberLogin } from '@/login/loginEnd'
import { useAuthStore } from '@/login/useAuthStore'
import { breakpoints } from '@/theme/breakpoints'
import { OPEN_TIMEOUT } from './getOnboardingFlow'
import { PermissionPreferences } from './PermissionPreferences'
import { useAskForFirstDeposit } from './useAskForFirstDeposit'
import { useMarkOnboardingSeen } from './useMarkOnboardingSeen'
import { WelcomeBundle } from './WelcomeBundle'

/** What a new player wants to take part in. The next step follows however this sheet closes. */
export function PromotionsFormSheet() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { close } = useOwnScreen()
  const { nextRoute, totalSteps } = useParams('PromotionsFormSheet')
  const tenantName = useTenantName()
  const { data: resources } = useContentfulResourceByCodename({ codename: ResourceType.Permissions })
  const isNarrow = useWindowDimensions().width <= breakpoints.regular.max['device-width'].xs
  const cardStyle = !isNarrow && styles.card
  const askForFirstDeposit = useAskForFirstDeposit()
  useMarkOnboardingSeen()

  const openNext = useEffectEvent(() => {
    // A logout closes all sheets too.
    if (!nextRoute || !useAuthStore.getState().auth.isLoggedIn) return
    const isSameLogin = rememberLogin()
    askForTurn('onboarding', () => isSameLogin() && askForFirstDeposit(totalSteps), OPEN_TIMEOUT)
  })
  useEffect(() => navigation.addListener('beforeRemove', () => openNext()), [navigation])

  return (
    <FormSheetScrollView contentContainerStyle={styles.column}>
      <View>
        <Text.H6 role="heading" style={styles.centred}>
          {t('actionSheets.postRegistration.title')}
        </Text.H6>
        <Text.Body1 style={styles.centred}>
          {t('actionSheets.postRegistration.descriptionLabel', { tenantName })}
        </Text.Body1>
      </View>
      <View style={[styles.column, !isNarrow && styles.row]}>
        <PermissionPreferences image={resources.dialogOptInImage?.asset ?? undefined} cardStyle={cardStyle} />
        <WelcomeBundle
          image={resources.dialogWelcomeBonusImage?.asset ?? undefined}
          cardStyle={cardStyle}
          handleChoosePromotion={() => navigation.dispatch(StackActions.popTo('PromotionBundleOverview'))}
        />
      </View>
      <SheetFooter>
        <Button title={t('modals.tooManyRequests.resumeButton')} onPress={() => close()} />
      </SheetFooter>
    </FormSheetScrollView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  column: { gap: gridSize(2) },
  row: { flexDirection: 'row' },
  card: { flex: 1 },
  centred: { textAlign: 'center' },
}))
