import { useConfiguration } from '@/core/contentful'
import { useAppLanguageStore } from '@/i18n/language/useAppLanguageStore'
import { useTranslation } from '@/i18n/useTranslation'
import type { GameTheme, GetGamesThemesV2Params } from '@/store/operations/games'
import { getSearchText } from './getSearchText'
import { ImageCardList } from './ImageCardList'
import { ThemeImageCard } from './ThemeImageCard'
import { useGameThemes } from './useGameThemes'

type ThemesListProps = {
  params?: GetGamesThemesV2Params
  variant?: string | null
  showTitle?: boolean
  title?: string
  isEmbedded?: boolean
}

const getKey = ({ code }: GameTheme) => code

export function ThemesList({ params = {}, variant, showTitle, title, isEmbedded }: ThemesListProps) {
  const { t } = useTranslation()
  const appLanguage = useAppLanguageStore(state => state.appLanguage)
  const { data: configuration } = useConfiguration()
  const read = useGameThemes(params)

  return (
    <ImageCardList
      kind="themes"
      read={read}
      variant={variant ?? configuration?.themesCardsVariant}
      isEmbedded={isEmbedded}
      searchPlaceholder={
        title?.trim() &&
        // German nouns keep their capital wherever they stand.
        t('games.themes.searchBarPlaceholderWithTitle', { title: appLanguage === 'DE' ? title : title.toLowerCase() })
      }
      getKey={getKey}
      getSearchText={getSearchText}
      renderCard={(theme, look) => <ThemeImageCard {...look} theme={theme} showTitle={showTitle} />}
    />
  )
}
