import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { format } from '@/base/format/format'
import { clamp } from '@/base/format/number'
import { Typography } from '@/design-system/atoms/Typography'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { useTranslation } from '@/i18n/useTranslation'
import type { GameActiveConfiguration } from '@/store/operations/games'
import { MAX_LEVEL, Stars } from './Stars'

type GameCardFactsProps = { facts?: GameActiveConfiguration | null; mini: boolean }

/** What is known of a game's stakes and wins; a small card has room for the smallest stake only. */
export function GameCardFacts({ facts, mini }: GameCardFactsProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()
  const { volatility, minBet, maxMultiplier } = facts ?? {}
  const level = clamp(Math.round(volatility ?? 0), 1, MAX_LEVEL)

  return (
    <View style={styles.facts}>
      {!mini && typeof volatility === 'number' && (
        <Fact label={t('games.volatilityLabel')} heard={`${t('games.volatilityLabel')}${level}/${MAX_LEVEL}`}>
          <Stars level={level} />
        </Fact>
      )}
      {typeof minBet === 'number' && (
        <Fact label={t('games.minBetLabel', { minAmount: format(minBet, appLanguage) })} />
      )}
      {!mini && !!maxMultiplier && <Fact label={t('games.maxMultiplierLabel', { maxMultiplier })} />}
    </View>
  )
}

/** What is drawn beside the label has to be heard with it. */
type FactProps = { label: string; heard?: string; children?: ReactNode }

const Fact = ({ label, heard, children }: FactProps) => (
  <View style={styles.fact}>
    <Typography.Subtitle2 aria-label={heard} style={styles.label}>
      {label}
    </Typography.Subtitle2>
    {children}
  </View>
)

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  facts: { marginTop: gridSize(1.5), gap: gridSize() },
  fact: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: gridSize(0.5),
    alignSelf: 'flex-start',
    paddingHorizontal: gridSize(),
    paddingVertical: gridSize(0.5),
    borderRadius: radius.stamp,
    backgroundColor: color.surface.secondary,
  },
  label: { flexShrink: 1 },
}))
