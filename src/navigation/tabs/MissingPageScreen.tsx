import { MissingPage } from '@/common/reads/MissingPage'
import { SafeAreaScrollView } from '@/design-system/components/SafeAreaScrollView'

/** Where a link or a tab leads to a page that isn't there. */
export const MissingPageScreen = () => (
  <SafeAreaScrollView>
    <MissingPage />
  </SafeAreaScrollView>
)
