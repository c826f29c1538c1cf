import type { StyleProp, TextStyle } from 'react-native'
import { Typography } from '@/design-system/atoms/Typography'
import { useTranslation } from '@/i18n/useTranslation'
import { isFenrookTournament, type Tournament } from '../tournamentKind'

type TournamentTypeCaptionProps = { tournament?: Tournament; style?: StyleProp<TextStyle> }

export function TournamentTypeCaption({ tournament, style }: TournamentTypeCaptionProps) {
  const { t } = useTranslation()
  if (!tournament) return null
  return (
    <Typography.Subtitle1 type="secondary" numberOfLines={1} style={style}>
      {isFenrookTournament(tournament)
        ? t('promo.tournaments.fenrookTournamentSubtitle')
        : t('promo.tournaments.multiplierTournamentSubtitle')}
    </Typography.Subtitle1>
  )
}
