import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { AndroidHeaderBackButton } from '@/core/screens/AndroidHeaderBackButton'
import { Header } from '@/design-system/atoms/Header'
import { Typography } from '@/design-system/atoms/Typography'
import { SearchBar } from '@/design-system/components/SearchBar'
import { useTranslation } from '@/i18n/useTranslation'
import { SearchGamesHeaderRight, type SearchGamesHeaderRightProps } from './SearchGamesHeaderRight'
import { useSearchBarColors } from './useSearchBarColors'

type Props = Omit<SearchGamesHeaderRightProps, 'tintColor'> & {
  text: string
  onChangeText: (text: string) => void
  autoFocus?: boolean
}

/** The search field stays in sight under the title, on every platform; Android's own would hide behind an icon. */
export function SearchGamesHeader({ text, onChangeText, autoFocus, ...buttons }: Props) {
  const { t } = useTranslation()
  const { barTintColor, textColor, tintColor, hintTextColor, headerIconColor } = useSearchBarColors()

  return (
    <Header style={styles.header}>
      <View style={styles.content}>
        <View style={styles.row}>
          <AndroidHeaderBackButton tintColor={headerIconColor} />
          <Typography.Display5 role="heading" numberOfLines={1} style={styles.title}>
            {t('games.search.screenTitle')}
          </Typography.Display5>
          <SearchGamesHeaderRight {...buttons} tintColor={headerIconColor} />
        </View>
        <View style={styles.field}>
          <SearchBar
            value={text}
            onChangeText={onChangeText}
            autoFocus={autoFocus}
            autoCorrect={false}
            placeholder={t('games.search.textInputPlaceholder')}
            aria-label={t('games.search.textInputPlaceholder')}
            placeholderTextColor={hintTextColor}
            selectionColor={tintColor}
            iconColor={headerIconColor}
            style={{ color: textColor, backgroundColor: barTintColor }}
          />
        </View>
      </View>
    </Header>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  header: { zIndex: 1 },
  content: { flex: 1, gap: gridSize(0.5) },
  row: { flexDirection: 'row', alignItems: 'center', gap: gridSize(0.5), paddingHorizontal: gridSize() },
  title: { flex: 1 },
  field: { paddingHorizontal: gridSize(2), paddingBottom: gridSize(0.5) },
}))
