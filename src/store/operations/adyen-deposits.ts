import { read, write } from '@/store/operation'

export const adyenDeposits = {
  GetAdyenCheckoutConfig: read('/deposits/adyen/checkout-config').query<Record<string, never>>().answer<unknown>(),
  SubmitAdyenPayment: write('POST', '/deposits/{depositId}/adyen/payments').body<object>().answer<unknown>(),
  SubmitAdyenPaymentDetails: write('POST', '/deposits/{depositId}/adyen/payments/details')
    .body<object>()
    .answer<unknown>(),
}
