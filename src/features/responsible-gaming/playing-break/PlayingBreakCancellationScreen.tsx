import { formatDate } from '@/base/format/formatDate'
import { formatTimeLeft } from '@/base/format/formatMoment'
import { formatTime } from '@/base/format/formatTime'
import { useNow } from '@/base/time/useNow'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { ReadContent } from '@/common/reads/ReadContent'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Button } from '@/design-system/atoms/Button'
import { Typography } from '@/design-system/atoms/Typography'
import { Card } from '@/design-system/components/Card'
import { FormError } from '@/design-system/components/FormError'
import { TextInput } from '@/design-system/components/TextInput'
import { useLocale } from '@/i18n/useLocale'
import { useTranslation } from '@/i18n/useTranslation'
import { QuestionPage } from './QuestionPage'
import { usePlayingBreak } from './usePlayingBreak'
import { usePlayingBreakCancellationForm } from './usePlayingBreakCancellationForm'

export const PlayingBreakCancellationScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <PlayingBreakCancellationScreen />
  </UserAuthenticationWrapper>
)

/** The request to end a break early; an agent decides on it. */
function PlayingBreakCancellationScreen() {
  const { t } = useTranslation()
  const playingBreak = usePlayingBreak({ staleTime: 1_000_000 })
  const endsAt = (playingBreak.data?.endDate || Infinity) * 1000
  const isOver = useNow(undefined, endsAt) >= endsAt

  return (
    <QuestionPage header={t('profile.responsibleGaming.playingBreak.header')}>
      <ReadContent
        read={isOver ? { ...playingBreak, data: null } : playingBreak}
        loader={<ActivityIndicator />}
        empty={t('profile.responsibleGaming.playingBreakBadRequestType.noActivePlayingBreak')}
      >
        {({ endDate }) => (
          <>
            {!!endDate && <TimeLeft endDate={endDate} />}
            <CancellationForm />
          </>
        )}
      </ReadContent>
    </QuestionPage>
  )
}

function TimeLeft({ endDate }: { endDate: number }) {
  const { t } = useTranslation()
  const locale = useLocale()
  const now = useNow(60_000)
  return (
    <Typography.Display6>
      {t('profile.responsibleGaming.playingBreak.cancellationDescription', {
        date: formatDate(endDate * 1000, locale.code),
        time: formatTime(endDate * 1000, locale.code, { second: undefined }),
        duration: formatTimeLeft(endDate * 1000, now, locale),
      })}
    </Typography.Display6>
  )
}

function CancellationForm() {
  const { t } = useTranslation()
  const { formState, isRunning, errorMessage, cancelReasonRequired } = usePlayingBreakCancellationForm()
  return (
    <Card enableGutters>
      <TextInput
        {...formState.getFieldProps('reason')}
        multiline
        numberOfLines={3}
        required={cancelReasonRequired}
        testID="RequestCancellationTextInput"
        label={t('profile.responsibleGaming.playingBreak.cancellationReasonTextInputLabel')}
        placeholder={t('profile.responsibleGaming.playingBreak.cancellationReasonTextInputPlaceholder')}
      />
      <FormError>{errorMessage}</FormError>
      <Button
        testID="RequestCancellationConfirmButton"
        title={t('profile.responsibleGaming.playingBreak.requestCancellationButton')}
        loading={isRunning}
        onPress={formState.handleSubmit}
      />
    </Card>
  )
}
