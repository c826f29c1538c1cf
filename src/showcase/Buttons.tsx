import { View } from 'react-native'
import { Button } from '@/design-system/atoms/Button'
import { FloatingActionButton } from '@/design-system/atoms/FloatingActionButton'
import { IconButton } from '@/design-system/atoms/IconButton'
import { IconSource } from '@/design-system/icons'
import { Example } from './Example'
import { long } from './samples'

const types = ['primary', 'secondary', 'tertiary', 'disabled'] as const
const statuses = ['info', 'success', 'warning', 'error'] as const
const variants = ['simple', 'neutral', 'primary', 'brand'] as const

export function Buttons() {
  return (
    <>
      {types.map(type => (
        <Example key={type} name={`Button ${type}`}>
          <Button type={type} title="Play" />
          <Button type={type} title="Deposit" iconLeft={IconSource.Bell} iconRight={IconSource.CaretRight} />
          <Button type={type} title="Mini" mini />
          <Button type={type} title="Loading" loading />
          <Button type={type} title={long.de} iconLeft={IconSource.Bell} style={{ width: 200 }} />
        </Example>
      ))}
      {statuses.map(status => (
        <Example key={status} name={`Button ${status}`}>
          <Button color={status} title="Primary" />
          <Button color={status} type="secondary" title="Secondary" iconLeft={IconSource.Bell} />
          <Button color={status} type="tertiary" title="Tertiary" />
          <Button color={status} title="Loading" loading />
        </Example>
      ))}
      <Example name="Button on a narrow phone" column>
        <Button title={long.bg} iconLeft={IconSource.Bell} iconRight={IconSource.CaretRight} />
      </Example>
      <Example name="IconButton">
        {variants.map(variant => (
          <IconButton key={variant} variant={variant} source={IconSource.Bell} accessibilityLabel={variant} />
        ))}
        {variants.map(variant => (
          <IconButton key={variant} variant={variant} source={IconSource.Bell} loading accessibilityLabel={variant} />
        ))}
      </Example>
      <Example name="FloatingActionButton">
        <View style={{ width: 240, height: 112 }}>
          <FloatingActionButton icon={IconSource.Zendesk} color="error" accessibilityLabel="Support" />
          <FloatingActionButton icon={IconSource.Bell} accessibilityLabel="Notices" style={{ right: 112 }} />
        </View>
      </Example>
    </>
  )
}
