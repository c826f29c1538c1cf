import { ListItem } from '@/design-system/components/ListItem'

type FilterByRowProps = { title: string; chosen: string[]; onPress: () => void }

/** Leads to a sheet of names and tells which are chosen there. */
export const FilterByRow = ({ title, chosen, onPress }: FilterByRowProps) => (
  <ListItem role="button" onPress={onPress}>
    <ListItem.Content title={title} caption={chosen.join(', ')} />
    <ListItem.Chevron />
  </ListItem>
)
