import { bankCodesByBankId } from '@/common/banks/bankCodes'
import { BankLogo } from '@/common/banks/BankLogo'
import { BANK_LOGOS } from '@/common/banks/bankLogos'
import { Card } from '@/design-system/components/Card'
import { ListItem } from '@/design-system/components/ListItem'
import { DiagnosticsPage } from './DiagnosticsPage'

/** "BE 6 · NL 3": how many codes a bank has in each country. */
const captions = new Map(
  Object.entries(bankCodesByBankId).map(([bankId, countries]) => [
    bankId,
    Object.entries(countries)
      .map(([country, codes]) => `${country} ${codes.length}`)
      .join(' · '),
  ]),
)

const Row = ({ bankId, title, caption }: { bankId?: string; title: string; caption: string }) => (
  <ListItem>
    <BankLogo bankId={bankId} />
    <ListItem.Content title={title} caption={caption} />
  </ListItem>
)

export const BankLogosScreen = () => (
  <DiagnosticsPage>
    <Card>
      {Object.keys(BANK_LOGOS).map(bankId => (
        <Row key={bankId} bankId={bankId} title={bankId} caption={captions.get(bankId) || 'No bank codes'} />
      ))}
      <Row title="Fallback" caption="Unknown bank or masked IBAN" />
    </Card>
  </DiagnosticsPage>
)
