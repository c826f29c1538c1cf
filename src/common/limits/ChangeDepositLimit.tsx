import { useNavigation } from '@react-navigation/native'
import { useReducer } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useChangeDepositLimitForm } from '@/core/limits/useChangeDepositLimitForm'
import { useUserLimitPeriodName } from '@/core/limits/useUserLimitPeriodName'
import { Button } from '@/design-system/atoms/Button'
import { useTranslation } from '@/i18n/useTranslation'
import { type EUserLimitV2Period, EUserLimitV2UpdateRequestType } from '@/store/enums'
import { AmountInput } from '../AmountInput'

type ChangeDepositLimitProps = { period: EUserLimitV2Period; isLoading?: boolean }

/** Asks for a new deposit limit; the player confirms it in a sheet, which then begins a new form. */
export function ChangeDepositLimit(props: ChangeDepositLimitProps) {
  const [round, resetForm] = useReducer((count: number) => count + 1, 0)
  return <DepositLimitForm key={round} {...props} resetForm={resetForm} />
}

function DepositLimitForm({ period, isLoading, resetForm }: ChangeDepositLimitProps & { resetForm: () => void }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const periodName = useUserLimitPeriodName(period)
  const form = useChangeDepositLimitForm(period, newLimit =>
    navigation.navigate('DepositLimitConfirmationFormSheet', {
      updateRequestType: EUserLimitV2UpdateRequestType.Update,
      period,
      newLimit,
      resetForm,
    }),
  )
  const { limit } = form.values

  return (
    <View style={styles.form}>
      <AmountInput
        required
        label={t('profile.responsibleGaming.depositLimits.changeDepositLimitLabel', { period: periodName })}
        value={limit === undefined ? undefined : Number(limit)}
        onChangeAmount={amount => form.setFieldValue('limit', amount)}
        onBlur={form.handleBlur('limit')}
        error={form.errors.limit}
        helperText={limit === undefined ? undefined : form.errors.limit}
        returnKeyType="done"
        onSubmitEditing={form.handleSubmit}
      />
      <Button
        title={t('profile.responsibleGaming.depositLimits.saveDepositLimitButton', { period: periodName })}
        loading={isLoading}
        onPress={form.handleSubmit}
      />
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ form: { marginTop: gridSize(3) } }))
