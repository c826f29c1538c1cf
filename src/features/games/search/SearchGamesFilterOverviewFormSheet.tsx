import { type ReactNode, useState } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { Card } from '@/design-system/components/Card'
import { FormSheetScrollView } from '@/design-system/components/FormSheetScrollView'
import { List } from '@/design-system/components/List'
import { ListItem } from '@/design-system/components/ListItem'
import { useTranslation } from '@/i18n/useTranslation'
import { BetAmountFilter } from './BetAmountFilter'
import { CheckboxListItem } from './CheckboxListItem'
import { FilterByRows } from './FilterByRows'
import { FilterSheetHeader } from './FilterSheetHeader'
import { MaxMultiplierFilter } from './MaxMultiplierFilter'
import { CLEARED_FILTERS, flags } from './searchGamesParams'
import { useSearchGamesFilters } from './useSearchGamesFilters'
import { VolatilityFilter } from './VolatilityFilter'

const FilterCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <Card enableGutters>
    <Card.Title role="heading">{title}</Card.Title>
    {children}
  </Card>
)

/** All filters of the search. Each change counts at once, so there is nothing to apply. */
export function SearchGamesFilterOverviewFormSheet() {
  const { t } = useTranslation()
  const { params, amountOfFilters, setParams, clearFilters } = useSearchGamesFilters()
  const [clearings, setClearings] = useState(0)

  return (
    <FormSheetScrollView
      contentContainerStyle={styles.cards}
      stickyHeader={
        <FilterSheetHeader
          title={t('games.search.filterOverviewTitle')}
          count={amountOfFilters}
          onClear={() => {
            clearFilters()
            setClearings(clearings + 1)
          }}
        />
      }
    >
      <FilterCard title={t('games.search.filterByTitle')}>
        <List>
          <FilterByRows {...params} />
        </List>
      </FilterCard>
      <FilterCard title={t('games.search.additionalFilterTitle')}>
        <List>
          {flags.map(flag => (
            <CheckboxListItem
              key={flag}
              isChecked={!!params[flag]}
              onToggle={() => setParams({ [flag]: params[flag] ? CLEARED_FILTERS[flag] : true })}
            >
              <ListItem.Content title={t(`games.search.${flag}GamesListItemTitle`)} />
            </CheckboxListItem>
          ))}
        </List>
      </FilterCard>
      <FilterCard title={t('games.search.filterVolatilityListItemTitle')}>
        <List>
          <VolatilityFilter volatility={params.volatility} onToggle={volatility => setParams({ volatility })} />
        </List>
      </FilterCard>
      <FilterCard title={t('games.search.filterBetAmountItemTitle')}>
        <BetAmountFilter
          betAmountMin={params.betAmountMin}
          clearings={clearings}
          onChangeMin={betAmountMin => setParams({ betAmountMin })}
        />
      </FilterCard>
      <FilterCard title={t('games.search.filterMaxMultiplierListItemTitle')}>
        <MaxMultiplierFilter
          maxMultiplier={params.maxMultiplier}
          clearings={clearings}
          onChange={maxMultiplier => setParams({ maxMultiplier })}
        />
      </FilterCard>
    </FormSheetScrollView>
  )
}

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({
  cards: { gap: gridSize(2), paddingTop: gridSize(2) },
}))
