import { ButtonColumn } from '@/common/layout/ButtonColumn'
import type { CallToActionFragment } from '@/core/contentful/documents/shared'
import { Button } from '@/design-system/atoms/Button'
import { useAuthStore } from '@/login/useAuthStore'
import { ContentBlock } from './ContentBlock'
import { useContentfulLink } from './useContentfulLink'

const types = new Map([
  ['contained', 'primary'],
  ['outlined', 'secondary'],
  ['text', 'tertiary'],
] as const)

type CallToActionProps = { component: CallToActionFragment; embedded?: boolean }

/** A button of the CMS. Players who are logged in may be led elsewhere than visitors. */
export function CallToAction({ component, embedded }: CallToActionProps) {
  const { buttonText, variant, link, linkLoggedIn } = component
  const openLink = useContentfulLink()
  const isLoggedIn = useAuthStore(state => state.auth.isLoggedIn)
  const target = (isLoggedIn && linkLoggedIn) || link

  return (
    <ContentBlock embedded={embedded}>
      <ButtonColumn>
        <Button title={buttonText ?? ''} type={types.get(variant as 'contained')} onPress={() => openLink(target)} />
      </ButtonColumn>
    </ContentBlock>
  )
}
