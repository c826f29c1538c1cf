import { useFormattedAddress } from '@/common/account/useFormattedAddress'
import { List } from '@/design-system/components/List'
import { ListItem } from '@/design-system/components/ListItem'
import { IconSource } from '@/design-system/icons'
import type { DomicileVerification } from './DomicileVerification'

/** The address that the account holds, inside a card. */
export const DomicileRow = ({ title, domicile }: { title: string } & Pick<DomicileVerification, 'domicile'>) => (
  <List>
    <ListItem>
      <ListItem.IconSvg source={IconSource.AddressBook} />
      <ListItem.Content title={title} caption={useFormattedAddress(domicile)} />
    </ListItem>
  </List>
)
