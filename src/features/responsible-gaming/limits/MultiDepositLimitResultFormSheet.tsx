import { StackActions, useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native-unistyles'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { Button } from '@/design-system/atoms/Button'
import { Typography } from '@/design-system/atoms/Typography'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { Note } from '@/design-system/components/Note'
import { useTranslation } from '@/i18n/useTranslation'
import { groupIdenticalResults, type UserLimitV2UpdateResultGroup } from './limitUpdateResults'
import { useLimitResultTexts } from './useLimitResultTexts'

/** What came of the limits that were asked for together, with the next step where one is needed. */
export function MultiDepositLimitResultFormSheet() {
  const { t } = useTranslation()
  const { close } = useOwnScreen()
  const { results } = useParams('MultiDepositLimitResultFormSheet')

  return (
    <FormSheetScrollView background="main-primary" androidMinHeight="none" contentContainerStyle={styles.content}>
      <Typography.Display3 role="heading" style={styles.title}>
        {t('profile.responsibleGaming.depositLimits.multiLimit.resultTitle')}
      </Typography.Display3>
      {groupIdenticalResults(results).map(group => (
        <MultiDepositLimitResultItem key={group.periods.join('-')} {...group} />
      ))}
      <Button type="tertiary" title={t('profile.responsibleGaming.depositLimits.multiLimit.close')} onPress={close} />
    </FormSheetScrollView>
  )
}

/** What the player can do so that a limit changes after all. */
const nextSteps = {
  AwaitingResponsibleGamingTestResponse: { text: 'completeTest', route: 'ResponsibleGamingTest' },
  UserNotVerified: { text: 'verifyIdentity', route: 'IdentityVerification' },
  FinancialVerificationRequired: { text: 'verify', route: 'FinancialVerification' },
} as const

function MultiDepositLimitResultItem(group: UserLimitV2UpdateResultGroup) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { variant, ...texts } = useLimitResultTexts()(group)
  const { permissionsError, depositLimitUpdateRequest: request } = group.result
  const outcome = permissionsError?.errorType ?? request?.detailedRequestState
  const step = outcome && outcome in nextSteps ? nextSteps[outcome as keyof typeof nextSteps] : undefined

  return (
    <Note variant={variant} titleNumberOfLines={0} {...texts}>
      {step && (
        <Button
          mini
          color={variant}
          title={t(`profile.responsibleGaming.depositLimits.multiLimit.${step.text}`)}
          onPress={() =>
            navigation.dispatch(
              StackActions.replace(step.route, request?.id ? { limitUpdateRequestId: request.id } : undefined),
            )
          }
          style={styles.button}
        />
      )}
    </Note>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  content: { gap: gridSize(2) },
  title: { fontWeight: 'bold' },
  button: { alignSelf: 'flex-start' },
}))
