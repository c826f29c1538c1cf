import { useNavigation } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { getDepositLimitForPeriod, useActiveDepositLimits } from '@/common/limits/useActiveDepositLimits'
import { useAuthenticatedStartup } from '@/core/account/useAuthenticatedStartup'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { useTenantName } from '@/core/settings/useTenantName'
import type { Message } from '@/core/writing/tellOutcome'
import { Button } from '@/design-system/atoms/Button'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { SheetFooter } from '@/design-system/components/SheetFooter'
import { IconSource } from '@/design-system/icons'
import { BGCChangeDepositLimitConfirmationNote } from '@/features/responsible-gaming/limits/BGCChangeDepositLimitConfirmationNote'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import { useGetDepositMoney } from '@/store/api/deposits'
import { endDeposit } from '../endDeposit'
import { DepositLimitInput } from './DepositLimitInput'
import { DepositSheetHeader } from './DepositSheetHeader'
import { canAskForDeposit } from './getOnboardingFlow'
import { OnboardingFormSheetLayout } from './OnboardingFormSheetLayout'
import { useChangeDepositLimitForm } from './useChangeDepositLimitForm'
import { useMarkOnboardingSeen } from './useMarkOnboardingSeen'
import { useSetFirstLimit } from './useSetFirstLimit'

const PRESETS = [250, 500, 1000]

/** Belgian players are asked for a weekly limit before their first deposit. */
export function DepositLimitOnboardingFormSheet() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { close } = useOwnScreen()
  const { step, totalSteps, nextRoute } = useParams('DepositLimitOnboardingFormSheet')
  const tenantName = useTenantName()
  const { appLanguage } = useAppLanguage()
  // Read anew: the next step asks for a deposit, which may just have been made on another device.
  const startup = useAuthenticatedStartup({ refetchOnMount: 'always' })
  const { data: overview } = useGetDepositMoney()
  const activeLimit = getDepositLimitForPeriod(useActiveDepositLimits().data, 'Weekly')?.currentLimit?.value
  const { color } = useUnistyles().theme
  const [arePresetsVisible, setArePresetsVisible] = useState(false)
  useMarkOnboardingSeen()

  function goOn(limitOutcome?: Message) {
    const hasNext = nextRoute && canAskForDeposit(startup, overview)
    if (hasNext) navigation.navigate(nextRoute, { step: step + 1, totalSteps, limitOutcome }, { pop: true })
    else close()
    return hasNext
  }
  const { setLimit, isRunning } = useSetFirstLimit(goOn)
  const form = useChangeDepositLimitForm('Weekly', setLimit)
  const { limit } = form.values
  const activeLimitLabel = activeLimit
    ? t('actionSheets.depositOnboarding.depositLimit.activeLimitLabel', { amount: format(activeLimit, appLanguage) })
    : undefined
  // An empty field asks for nothing: the player may well go on without a limit.
  const error = limit === undefined ? undefined : form.errors.limit

  return (
    <OnboardingFormSheetLayout step={step} totalSteps={totalSteps}>
      {/* On a small phone there is no room for it beside the amounts and what they bring. */}
      {!arePresetsVisible && (
        <View style={styles.badge}>
          <LinearGradient
            colors={[color.surface['brand-primary'], color.surface['dark-constant']]}
            start={{ x: 1, y: 0 }}
            end={{ x: 0, y: 1 }}
            style={StyleSheet.absoluteFill}
          />
          <IconSvg source={IconSource.ShieldDeposit} size={40} color={color.icon.action['primary-default']} />
        </View>
      )}
      <DepositSheetHeader
        title={t('actionSheets.depositOnboarding.depositLimit.singleTitle', {
          tenantName,
          name: startup?.displayName || startup?.userName || '',
        })}
        description={t('actionSheets.depositOnboarding.depositLimit.singleDescriptionLabel')}
      />
      <DepositLimitInput
        period="Weekly"
        presets={PRESETS}
        arePresetsVisible={arePresetsVisible}
        value={limit}
        onChangeAmount={amount => form.setFieldValue('limit', amount)}
        onFocus={() => setArePresetsVisible(true)}
        onBlur={form.handleBlur('limit')}
        error={error}
        helperText={error ?? activeLimitLabel}
      />
      <SheetFooter>
        {limit !== undefined && !error && (
          <BGCChangeDepositLimitConfirmationNote period="Weekly" requestType="Update" newLimit={limit} />
        )}
        <Button
          type={limit === undefined ? 'primary' : 'secondary'}
          title={t('actionSheets.depositOnboarding.depositLimit.continueWithoutLimitButton')}
          disabled={isRunning}
          onPress={() => goOn()}
        />
        {arePresetsVisible && (
          <Button
            type={limit === undefined ? 'secondary' : 'primary'}
            title={t('actionSheets.depositOnboarding.depositLimit.changeLimitButton')}
            loading={isRunning}
            onPress={form.handleSubmit}
          />
        )}
        <Button
          type="tertiary"
          title={t('actionSheets.depositOnboarding.depositLimit.skipButton')}
          onPress={() => endDeposit()}
        />
      </SheetFooter>
    </OnboardingFormSheetLayout>
  )
}

const styles = StyleSheet.create(({ radius, spacing: { gridSize } }) => ({
  badge: { alignSelf: 'center', overflow: 'hidden', padding: gridSize(1.5), borderRadius: radius.brand },
}))
