import { MissingPage } from '@/common/reads/MissingPage'
import type { TabFragment } from '@/core/contentful'
import { CategoriesTab } from './CategoriesTab'
import { GamesTab } from './GamesTab'
import { LobbiesTab } from './LobbiesTab'
import { ProvidersTab } from './ProvidersTab'
import { SlidersTab } from './SlidersTab'
import { ThemesTab } from './ThemesTab'

type LayoutProps = { layout: TabFragment['layout'] | undefined; hasScrolled: boolean }

/** What editors put into a tab. */
export function Layout({ layout, hasScrolled }: LayoutProps) {
  switch (layout?.__typename) {
    case 'GamesLayout':
      return <GamesTab config={layout} />
    case 'SlidersLayout':
      return <SlidersTab config={layout} hasScrolled={hasScrolled} />
    case 'CategoriesLayout':
      return <CategoriesTab config={layout} />
    case 'ProvidersLayout':
      return <ProvidersTab config={layout} />
    case 'ThemesLayout':
      return <ThemesTab config={layout} />
    case 'LobbiesLayout':
      return <LobbiesTab />
    default:
      return <MissingPage />
  }
}
