import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { formatDate } from '@/base/format/formatDate'
import { formatTime } from '@/base/format/formatTime'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { PickerInput } from '@/common/forms/PickerInput'
import { useCloseWhen } from '@/core/screens/useCloseWhen'
import { useOwnScreen } from '@/core/screens/useOwnScreen'
import { useParams } from '@/core/screens/useParams'
import { Button } from '@/design-system/atoms/Button'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { Note } from '@/design-system/components/Note'
import { TextInput } from '@/design-system/components/TextInput'
import { IconSource } from '@/design-system/icons'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import { type BreakReason, REASON_OPTIONS } from './playingBreakRules'
import { QuestionPage } from './QuestionPage'
import { usePlayingBreak } from './usePlayingBreak'
import { usePlayingBreakReasonForm } from './usePlayingBreakReasonForm'

export const PlayingBreakConfirmationScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <PlayingBreakConfirmationScreen />
  </UserAuthenticationWrapper>
)

/** What a break means, and why the player takes it. */
function PlayingBreakConfirmationScreen() {
  const { t } = useTranslation()
  const { code } = useLocale()
  const { icon } = useUnistyles().theme.color
  const { close } = useOwnScreen()
  const { endDate } = useParams('PlayingBreakConfirmation')
  const { formState, playingBreakReasonRequired } = usePlayingBreakReasonForm()
  // The break may begin after the player has closed the last question.
  useCloseWhen(!!usePlayingBreak({ staleTime: Infinity }).data)
  const consequences = [
    {
      icon: IconSource.ClockCountdown,
      text: t('profile.responsibleGaming.playingBreak.untilSubtitle', {
        date: formatDate(endDate, code),
        time: formatTime(endDate, code, { second: undefined }),
      }),
    },
    {
      icon: IconSource.PauseCircle,
      text: t('profile.responsibleGaming.playingBreak.noCashGamesOrDepositsSubtitle'),
    },
    { icon: IconSource.Wallet, text: t('profile.responsibleGaming.playingBreak.withdrawalAvailableSubtitle') },
  ]

  return (
    <QuestionPage header={t('profile.responsibleGaming.playingBreak.header')}>
      <Card enableGutters contentContainerStyle={styles.card}>
        <View style={styles.row}>
          <IconSvg source={IconSource.WarningOctagon} color={icon['warning-primary']} />
          <Typography.Display5 role="heading" style={[styles.text, styles.bold]}>
            {t('profile.responsibleGaming.playingBreak.confirmationTitle')}
          </Typography.Display5>
        </View>
        {consequences.map(consequence => (
          <View key={consequence.icon} style={styles.row}>
            <IconSvg source={consequence.icon} />
            <Typography.Display6 style={styles.text}>{consequence.text}</Typography.Display6>
          </View>
        ))}
        {playingBreakReasonRequired && <ReasonFields formState={formState} />}
        <Button
          testID="ConfirmPlayingBreakButton"
          title={t('profile.responsibleGaming.playingBreak.confirmButton')}
          onPress={formState.handleSubmit}
        />
        <Button type="secondary" title={t('profile.responsibleGaming.playingBreak.cancelButton')} onPress={close} />
      </Card>
    </QuestionPage>
  )
}

function ReasonFields({ formState }: Pick<ReturnType<typeof usePlayingBreakReasonForm>, 'formState'>) {
  const { t } = useTranslation()
  const { reasonType } = formState.values
  const getTexts = (reason: BreakReason) =>
    `profile.responsibleGaming.playingBreak.playingBreakUserOptionReasonType.${reason}` as const
  const advice = t(`${getTexts(reasonType)}.informationMessage`)

  return (
    <View>
      <PickerInput
        required
        testID="PlayingBreakPickerInput"
        label={t('profile.responsibleGaming.playingBreak.reasonTypePickerInputLabel')}
        options={REASON_OPTIONS.map(value => ({ value, label: t(`${getTexts(value)}.optionLabel`) }))}
        selectedValue={reasonType}
        onValueChange={value => formState.setFieldValue('reasonType', value as BreakReason)}
      />
      {reasonType === 'other' && (
        <TextInput
          {...formState.getFieldProps('reason')}
          required
          multiline
          numberOfLines={3}
          testID="ConfirmationReasonTextInput"
          containerStyle={styles.lastField}
          label={t('profile.responsibleGaming.playingBreak.confirmationReasonTextInputLabel')}
          placeholder={t('profile.responsibleGaming.playingBreak.confirmationReasonTextInputPlaceholder')}
        />
      )}
      {!!advice && <Note variant="info" description={advice} />}
    </View>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  card: { gap: gridSize(2) },
  row: { flexDirection: 'row', alignItems: 'center', gap: gridSize(1.5) },
  text: { flex: 1 },
  bold: { fontWeight: 'bold' },
  lastField: { marginBottom: 0 },
}))
