import { useNavigation } from '@react-navigation/native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { IconSvg } from '@/design-system/atoms/IconSvg'
import { Pressable } from '@/design-system/atoms/Pressable'
import { Typography } from '@/design-system/atoms/Typography'
import { useInputStyle } from '@/design-system/hooks/useInputStyle'
import { useSideMargins } from '@/design-system/hooks/useSideMargins'
import { IconSource } from '@/design-system/icons'
import { useTranslation } from '@/i18n/useTranslation'

/** Looks like a search field and opens the search. */
export function SearchGamesTextInput({ isLive }: { isLive?: boolean }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { color } = useUnistyles().theme
  const sideMargins = useSideMargins()
  const boxStyle = useInputStyle({})

  // A filter that is there, even if undefined, would count as chosen.
  const openSearch = () =>
    navigation.navigate('SearchGames', { autoFocus: true, ...(isLive !== undefined && { filterLive: isLive }) })

  return (
    <Pressable
      role="button"
      testID="SearchGamesTextInput"
      onPress={openSearch}
      style={[boxStyle as object, styles.field, sideMargins]}
    >
      <IconSvg source={IconSource.Search} size={20} color={color.text.action.inactive} />
      <Typography.Display6 numberOfLines={1} style={styles.placeholder}>
        {t('games.search.textInputPlaceholder')}
      </Typography.Display6>
    </Pressable>
  )
}

const styles = StyleSheet.create(({ color, spacing: { gridSize } }) => ({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gridSize(),
    backgroundColor: color.surface['main-primary'],
  },
  placeholder: { flexShrink: 1, color: color.text.action.inactive },
}))
