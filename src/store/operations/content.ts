import { read } from '@/store/operation'

export const content = {
  GetFooterGameStudiosAndEnabledPaymentMethods: read('/content/footer').answer<unknown>(),
}
