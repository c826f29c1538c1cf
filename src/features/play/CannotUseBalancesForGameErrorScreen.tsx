import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { ErrorStateActions } from '@/common/reads/ErrorStateActions'
import { IconButton } from '@/design-system/atoms/IconButton'
import { Typography } from '@/design-system/atoms/Typography'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'
import { IconSource } from '@/design-system/icons'
import { PlaythroughBonusCard } from '@/features/promotions/playthrough-bonuses/PlaythroughBonusCard'
import { usePlaythroughBonuses } from '@/features/promotions/playthrough-bonuses/usePlaythroughBonuses'
import { useTranslation } from '@/i18n/useTranslation'
import { FullScreen } from './FullScreen'
import { LaunchWait } from './LaunchWait'

type CannotUseBalancesForGameErrorScreenProps = { refetch: () => Promise<unknown>; goBack: () => void }

/** Shows which bonus keeps the player out of the game. Once that bonus has gone, the game is started again. */
export function CannotUseBalancesForGameErrorScreen({ refetch, goBack }: CannotUseBalancesForGameErrorScreenProps) {
  const { t } = useTranslation()
  const isFocused = useIsFocused()
  const { data, isError } = usePlaythroughBonuses()
  const bonus = data?.activePlaythroughBonus
  const [wasRefusedAgain, setWasRefusedAgain] = useState(false)

  const start = useEffectEvent(() => refetch().then(() => setWasRefusedAgain(true)))
  const canStart = isFocused && (!!data || isError) && !bonus
  useEffect(() => {
    if (canStart) void start()
  }, [canStart])

  if (!bonus && !wasRefusedAgain) return <LaunchWait goBack={goBack} />
  if (!bonus) {
    return (
      <FullScreen>
        <ErrorStateActions
          header={t('games.playGame.errorStateHeader')}
          informationText={t('games.playGame.errorStateInformationText')}
          goBack={goBack}
        />
      </FullScreen>
    )
  }
  return (
    <SafeAreaScrollView edges={['top', 'right', 'bottom', 'left']}>
      <IconButton
        source={IconSource.Close}
        accessibilityLabel={t('common.goBackButton')}
        onPress={() => goBack()}
        style={styles.close}
      />
      <Typography.Display4 role="heading" style={styles.title}>
        {t('games.playGame.cannotUseBalancesForGameErrorTitle')}
      </Typography.Display4>
      <Typography.Subtitle1 style={styles.description}>
        {t('games.playGame.cannotUseBalancesForGameErrorDescription')}
      </Typography.Subtitle1>
      <PlaythroughBonusCard bonus={bonus} />
    </SafeAreaScrollView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  close: { alignSelf: 'flex-end' },
  title: { marginTop: gridSize(), fontWeight: 'bold' },
  description: { marginTop: gridSize(), marginBottom: gridSize(3) },
}))
