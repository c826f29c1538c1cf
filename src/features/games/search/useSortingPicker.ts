import { useNavigation } from '@react-navigation/native'
import { EGameSortingType } from '@/base/enums'
import { useTranslation } from '@/i18n/useTranslation'
import { getSortingKey } from './getSortingKey'

/** Gives what opens the choice of an order for games. */
export function useSortingPicker(sorting: EGameSortingType, onChoose: (sorting: EGameSortingType) => unknown) {
  const { t } = useTranslation()
  const navigation = useNavigation()

  return () =>
    navigation.navigate('PickerFormSheet', {
      title: t('games.search.sortByTitle'),
      options: Object.values(EGameSortingType).map(value => ({ value, label: t(getSortingKey(value)) })),
      selectedValue: sorting,
      onValueChange: value => onChoose(value as EGameSortingType),
    })
}
