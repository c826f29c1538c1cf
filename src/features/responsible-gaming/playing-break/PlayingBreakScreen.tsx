import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { useAction } from '@/base/useAction'
import { UserAuthenticationWrapper } from '@/common/account/UserAuthenticationWrapper'
import { joinReads } from '@/core/reading/joinReads'
import { useRefreshAtEnd } from '@/core/reading/useRefreshAtEnd'
import { useTimelyAnswer } from '@/core/reading/useTimelyAnswer'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Button } from '@/design-system/atoms/Button'
import { Typography } from '@/design-system/atoms/Typography'
import { Note } from '@/design-system/components/Note'
import { useTranslation } from '@/i18n/useTranslation'
import { getGetAuthenticatedStartupQueryKey } from '@/store/api/authentication'
import { useGetPlayingBreakConfigurations } from '@/store/api/configuration'
import { PlayingBreakForm } from './PlayingBreakForm'
import { PlayingBreakStatus } from './PlayingBreakStatus'
import { QuestionPage } from './QuestionPage'
import { usePlayingBreak } from './usePlayingBreak'

export const PlayingBreakScreenWithAuthentication = () => (
  <UserAuthenticationWrapper>
    <PlayingBreakScreen />
  </UserAuthenticationWrapper>
)

/** Offers a break from play, or shows the state of the current one. */
function PlayingBreakScreen() {
  const { t } = useTranslation()
  const client = useQueryClient()
  const playingBreak = usePlayingBreak()
  const { isAwaited: isBreakAwaited } = useTimelyAnswer(playingBreak)
  const configuration = useGetPlayingBreakConfigurations()
  const { isAwaited: areLengthsAwaited } = useTimelyAnswer(configuration, !isBreakAwaited)
  // What kept the break from being read has mostly kept back the lengths as well.
  const { refetch } = joinReads({ playingBreak, configuration })
  // A break may have begun or ended elsewhere; the permission to play has to agree with what shows here.
  const refreshPermission = useEffectEvent(
    () => void client.invalidateQueries({ queryKey: getGetAuthenticatedStartupQueryKey() }),
  )
  useEffect(() => refreshPermission(), [])
  useRefreshAtEnd([(playingBreak.data?.endDate ?? 0) * 1000], playingBreak.refetch)

  return (
    <QuestionPage header={t('profile.responsibleGaming.playingBreak.header')}>
      <Typography.Display6>{t('profile.responsibleGaming.playingBreak.informationText')}</Typography.Display6>
      {playingBreak.data ? (
        <PlayingBreakStatus playingBreak={playingBreak.data} />
      ) : isBreakAwaited || areLengthsAwaited ? (
        <ActivityIndicator />
      ) : (
        <>
          {playingBreak.data === undefined && <UnknownBreakNote reload={refetch} />}
          {/* Lengths that come late show all the same: without them nobody could take a short break. */}
          <PlayingBreakForm durations={configuration.data?.availableDurationsInSeconds} />
        </>
      )}
    </QuestionPage>
  )
}

/** Whoever needs a break can take one all the same; the back end refuses it beside a stricter one. */
function UnknownBreakNote({ reload }: { reload: () => Promise<unknown> }) {
  const { t } = useTranslation()
  const { run, isRunning } = useAction({ run: reload, onError: () => {} })
  return (
    <Note variant="warning" description={t('profile.responsibleGaming.playingBreak.unknownBreakNote')}>
      <Button
        mini
        color="warning"
        title={t('common.reloadButton')}
        loading={isRunning}
        onPress={() => run()}
        style={styles.button}
      />
    </Note>
  )
}

const styles = StyleSheet.create({ button: { alignSelf: 'flex-start' } })
