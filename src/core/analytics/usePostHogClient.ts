import { productAnalytics } from '@/platform/productAnalytics'

/** Product analytics, if the build has them. */
export const usePostHogClient = () => productAnalytics
