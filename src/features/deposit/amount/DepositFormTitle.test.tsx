import { NavigationContainer } from '@react-navigation/native'
import { render, screen } from '@testing-library/react-native'
import type { EPaymentMethod, ELanguage } from '@/base/enums'
import { updateAppLanguage } from '@/i18n/language/useAppLanguageStore'
import { i18n } from '@/i18n/setupI18n'
import { DepositFormTitle } from './DepositFormTitle'

test.each<[ELanguage, EPaymentMethod, string]>([
  ['EN', 'CreditCard', 'Credit card deposit'],
  ['FR', 'CreditCard', 'Dépôt via carte de crédit'],
  ['FR', 'Paypal', 'Dépôt via PayPal'],
  ['DE', 'CreditCard', 'Einzahlung mit Kreditkarte'],
])('in %s the title for %s is "%s"', async (language, method, title) => {
  updateAppLanguage(language)
  await i18n.changeLanguage(language)
  render(
    <NavigationContainer>
      <DepositFormTitle depositMethod={{ method } as never} isOneClickActive={false} />
    </NavigationContainer>,
  )
  expect(screen.getByText(title)).toBeOnTheScreen()
})
