import { HeaderVariant } from '@/core/contentful/contentKinds'
import { useConfiguration } from '@/core/contentful/useConfiguration'
import { DefaultBanners } from './DefaultBanners'
import { SidebarBanners } from './SidebarBanners'

/** The banners that the CMS gives a page, in the layout of the brand. Their room is kept until the page is known. */
export function Banners(props: { profileIds?: string[] }) {
  const { data: configuration } = useConfiguration()
  return configuration?.headerVariant === HeaderVariant.Sidebar ? (
    <SidebarBanners {...props} />
  ) : (
    <DefaultBanners {...props} />
  )
}
