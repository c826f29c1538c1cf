import { useUnistyles } from 'react-native-unistyles'
import { formatPercentage } from '@/base/format/number'
import { Typography } from '@/design-system/atoms/Typography'
import { useAppLanguage } from '@/i18n/language/useAppLanguage'
import { TaggedText } from '@/i18n/TaggedText'
import { GameInfoItem } from './GameInfoItem'
import { GameInfoItemContentLoader } from './GameInfoItemContentLoader'
import { getRolloverState } from './getRolloverState'

/** How much of each bet on this game counts for the player's bonus. */
export function GameInfoRolloverItem({ scalingFactor }: { scalingFactor?: number }) {
  const { appLanguage } = useAppLanguage()
  const { text } = useUnistyles().theme.color

  if (scalingFactor === undefined) return <GameInfoItemContentLoader />
  const color = text[`${getRolloverState(scalingFactor)}-primary`]
  return (
    <GameInfoItem>
      <Typography.Subtitle2 numberOfLines={1}>
        <TaggedText
          textKey="actionSheets.gameInfo.rolloverLabel"
          values={{ percentage: formatPercentage(scalingFactor, appLanguage) }}
          tags={{ b: share => <Typography.Subtitle2 style={{ color }}>{share}</Typography.Subtitle2> }}
        />
      </Typography.Subtitle2>
    </GameInfoItem>
  )
}
