import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { PickerInput } from '@/common/forms/PickerInput'
import { useHelpPage } from '@/core/contentful/useHelpPage'
import { mapRead } from '@/core/reading/mapRead'
import { useParams } from '@/core/screens/useParams'
import { Typography } from '@/design-system/atoms/Typography'
import { SearchBar } from '@/design-system/components/SearchBar'
import { useSearch } from '@/design-system/hooks/useSearch'
import { useTranslation } from '@/i18n/useTranslation'
import { getArticles, getCategories } from './articles'
import { ArticlesCard } from './ArticlesCard'
import { HelpScreen } from './HelpScreen'

export function HelpCategoryScreen() {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { path } = useParams('HelpCategory')
  const help = useHelpPage()
  const categories = getCategories(help.data)
  const category = mapRead(help, () => categories.find(item => item.path === path) ?? null)
  const { searchTerm, setSearchTerm, filteredItems } = useSearch(getArticles(category.data), { key: 'title' })
  const title = category.data?.title ?? ''

  useEffect(() => navigation.setOptions({ title }), [navigation, title])

  return (
    <HelpScreen part="category" read={category}>
      {() => (
        <>
          <PickerInput
            label={t('help.category.categoryPickerInputLabel')}
            options={categories.map(item => ({ label: item.title ?? '', value: item.path ?? '' }))}
            selectedValue={path}
            // This changes the parameters of this screen, even though the picker lies above it.
            onValueChange={value => navigation.setParams({ path: value })}
          />
          <Typography.Display3 role="heading" style={styles.title}>
            {title}
          </Typography.Display3>
          <SearchBar
            value={searchTerm}
            onChangeText={setSearchTerm}
            placeholder={t('help.category.searchBarPlaceholder')}
          />
          <ArticlesCard
            articles={filteredItems}
            emptyTitle={
              searchTerm.trim()
                ? t('help.category.searchEmptyStateTitle', { searchTerm })
                : t('help.category.emptyStateTitle')
            }
          />
        </>
      )}
    </HelpScreen>
  )
}

const styles = StyleSheet.create({ title: { fontWeight: 'bold' } })
