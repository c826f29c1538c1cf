import type { ComponentType } from 'react'
import type { SectionType } from '@/core/contentful/contentKinds'
import type { SectionItemFragment } from '@/core/contentful/documents/sections'
import { BlogSlider } from '@/features/blog/BlogSlider'
import { GameRankingSections } from '@/features/games/sections/GameRankingSections'
import { SplashQuizSection } from '@/features/games/sections/SplashQuizSection'
import { RecentWinsSlider, TopWinsSlider } from '@/features/games/wins/WinsSliders'
import { JackpotsSection } from '@/features/jackpots/board/JackpotsSection'
import { JackpotSection } from '@/features/jackpots/tiles/JackpotSection'
import { TournamentsSlider } from '@/features/tournaments/cards/TournamentsSlider'

type SectionBlockProps = {
  config: SectionItemFragment
  /** Whether it stands beside a text instead of in the lobby. */
  embedded?: boolean
}

/** The block for each type of section; a type without one takes no room. */
const blocks: Partial<Record<SectionType, ComponentType<SectionBlockProps>>> = {
  BraskoJackpot: JackpotSection,
  VintaroJackpot: JackpotSection,
  ClendroJackpot: JackpotSection,
  Jackpots: JackpotsSection,
  LatestWinnings: RecentWinsSlider,
  TopWinnings: TopWinsSlider,
  Blog: BlogSlider,
  Tournaments: TournamentsSlider,
  SplashQuiz: SplashQuizSection,
  HotGames: OwnRanking,
  ColdGames: OwnRanking,
  PayoutParadise: OwnRanking,
}

function OwnRanking({ config }: SectionBlockProps) {
  return <GameRankingSections configs={[config]} />
}

/** A block that editors have placed in the lobby or beside a text. */
export function SectionItem({ section, embedded }: { section: SectionItemFragment; embedded?: boolean }) {
  const Block = blocks[section.type as SectionType]
  return Block && <Block config={section} embedded={embedded} />
}
