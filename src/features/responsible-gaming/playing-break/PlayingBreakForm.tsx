import { addDays } from 'date-fns/addDays'
import { startOfDay } from 'date-fns/startOfDay'
import { useNow } from '@/base/time/useNow'
import { DatePickerInput } from '@/common/forms/DatePickerInput'
import { Button } from '@/design-system/atoms/Button'
import { Card } from '@/design-system/components/Card'
import { RadioInput } from '@/design-system/components/RadioInput'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import { CUSTOM_END_DATE_DURATION, formatBreakLength } from './playingBreakRules'
import { usePlayingBreakEndDateForm } from './usePlayingBreakEndDateForm'

/** Asks how long the break is to last: one of the operator's lengths, in seconds, or until a day of the player's own. */
export function PlayingBreakForm({ durations = [] }: { durations?: number[] }) {
  const { t } = useTranslation()
  const locale = useLocale()
  const now = useNow()
  const { values, touched, errors, setFieldValue, handleBlur, handleSubmit } = usePlayingBreakEndDateForm()
  const durationError = touched.duration ? errors.duration : undefined
  const endDateError = touched.endDate ? errors.endDate : undefined

  return (
    <Card enableGutters>
      <RadioInput
        required
        direction="vertical"
        testID="PlayingBreakRadioInput"
        label={t('profile.responsibleGaming.playingBreak.durationRadioInputLabel')}
        options={[...durations, CUSTOM_END_DATE_DURATION].map(value => ({
          value,
          label:
            value === CUSTOM_END_DATE_DURATION
              ? t('profile.responsibleGaming.playingBreak.customEndDateOptionLabel')
              : formatBreakLength(value, locale),
        }))}
        selected={values.duration}
        onChange={duration => setFieldValue('duration', duration)}
        error={durationError}
        helperText={durationError}
      />
      {values.duration === CUSTOM_END_DATE_DURATION && (
        <DatePickerInput
          required
          label={t('profile.responsibleGaming.playingBreak.customEndDatePickerInputLabel')}
          placeholder={t('profile.responsibleGaming.playingBreak.customEndDatePickerPlaceholder')}
          minimumDate={startOfDay(addDays(now, 1))}
          value={values.endDate}
          onValueChange={endDate => setFieldValue('endDate', endDate)}
          onBlur={handleBlur('endDate')}
          error={endDateError}
          helperText={endDateError}
        />
      )}
      <Button
        testID="ConfirmPlayingBreakButton"
        title={t('profile.responsibleGaming.playingBreak.confirmButton')}
        onPress={handleSubmit}
      />
    </Card>
  )
}
