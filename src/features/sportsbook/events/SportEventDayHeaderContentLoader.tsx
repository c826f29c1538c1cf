import { memo } from 'react'
import { TextBar } from '@/features/games/cards/TextBar'
import { FontStylesV2 } from '@/theme'
import { SportEventDayHeaderRow } from './SportEventDayHeader'

export const SportEventDayHeaderContentLoader = memo(function SportEventDayHeaderContentLoader() {
  return (
    <SportEventDayHeaderRow>
      <TextBar font={FontStylesV2.Subtitle1} width="35%" />
    </SportEventDayHeaderRow>
  )
})
