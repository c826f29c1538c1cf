import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { format } from '@/core/base/format'
import { clamp } from '@/core/base/number'
import { useAppLanguage } from '@/core/base/useAppLanguage'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Typography } from '@/design-system/atoms/Typography'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'
import type { GameActiveConfiguration } from '@/store/records/games'

const LEVELS = [1, 2, 3, 4, 5]

type GameCardFactsProps = { facts?: GameActiveConfiguration; mini: boolean }

/** What is known of a game's stakes and wins; a small card has room for the smallest stake only. */
export function GameCardFacts({ facts: { volatility, minBet, maxMultiplier } = {}, mini }: GameCardFactsProps) {
  const { t } = useTranslation()
  const { appLanguage } = useAppLanguage()

  return (
    <View style={styles.facts}>
      {!mini && typeof volatility === 'number' && (
        <Fact label={t('games.volatilityLabel')}>
          <Stars level={clamp(Math.round(volatility), 1, LEVELS.length)} />
        </Fact>
      )}
      {typeof minBet === 'number' && (
        <Fact label={t('games.minBetLabel', { minAmount: format(minBet, appLanguage) })} />
      )}
      {!mini && !!maxMultiplier && <Fact label={t('games.maxMultiplierLabel', { maxMultiplier })} />}
    </View>
  )
}

const Fact = ({ label, children }: { label: string; children?: ReactNode }) => (
  <View style={styles.fact}>
    <Typography.Subtitle2 numberOfLines={1} style={styles.label}>
      {label}
    </Typography.Subtitle2>
    {children}
  </View>
)

function Stars({ level }: { level: number }) {
  const { surface } = useUnistyles().theme.color
  return LEVELS.map(each => (
    <IconSvg
      embed
      key={each}
      source={IconSource.StarFilled}
      size={12}
      color={each <= level ? surface['brand-primary'] : surface.action.disabled}
    />
  ))
}

const styles = StyleSheet.create(({ color, radius, spacing: { gridSize } }) => ({
  facts: { marginTop: gridSize(1.5), gap: gridSize() },
  fact: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gridSize(0.25),
    alignSelf: 'flex-start',
    paddingHorizontal: gridSize(),
    paddingVertical: gridSize(0.5),
    borderRadius: radius.stamp,
    backgroundColor: color.surface.secondary,
  },
  label: { flexShrink: 1 },
}))
