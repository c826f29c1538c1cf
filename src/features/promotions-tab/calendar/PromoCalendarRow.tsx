import type { ReactElement } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { HorizontalCardsList } from '@/common/layout/HorizontalCardsList'
import type { ResolvedPromo } from './promoCalendar'

type PromoCalendarRowProps = {
  /** An empty entry is a promotion on its way. */
  promos: readonly (ResolvedPromo | undefined)[]
  renderCard: (promo: ResolvedPromo) => ReactElement
  placeholder?: ReactElement
}

/** Cards that scroll sideways. */
export const PromoCalendarRow = ({ promos, renderCard, placeholder }: PromoCalendarRowProps) => (
  <HorizontalCardsList
    data={promos}
    keyExtractor={(promo, index) => `${index}-${promo?.item.sys.id}`}
    getItemType={promo => (promo ? 'promo' : 'placeholder')}
    renderItem={({ item: promo }) => <View style={styles.cell}>{promo ? renderCard(promo) : placeholder}</View>}
  />
)

const styles = StyleSheet.create(({ spacing: { gridSize } }) => ({ cell: { marginHorizontal: gridSize() } }))
