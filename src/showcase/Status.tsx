import { View } from 'react-native'
import { ActivityIndicator } from '@/design-system/atoms/ActivityIndicator'
import { Badge } from '@/design-system/atoms/Badge'
import { Button } from '@/design-system/atoms/Button'
import { type GradientType, LinearGradient } from '@/design-system/atoms/LinearGradient'
import { Progress } from '@/design-system/atoms/Progress'
import { Stamp } from '@/design-system/atoms/Stamp'
import { Note } from '@/design-system/components/Note'
import { TextTimer } from '@/design-system/components/TextTimer'
import { IconSource } from '@/design-system/icons'
import { Example } from './Example'
import { inHours, long } from './samples'

const statuses = ['info', 'success', 'warning', 'error'] as const
const looks = ['primary', 'brand', 'highlight', 'neutral', 'disabled'] as const
const gradients: GradientType[] = ['primary', 'brand', 'highlight', ...statuses]

export function Status() {
  return (
    <>
      <Example name="Stamp">
        {[...looks, ...statuses].map(type => (
          <Stamp key={type} type={type} label={type} icon={IconSource.Clock} />
        ))}
        {statuses.map(type => (
          <Stamp key={type} type={type} variant="highlight" label={type} />
        ))}
      </Example>
      <Example name="Note" column>
        {statuses.map(variant => (
          <Note key={variant} variant={variant} title={long.title} description={long.sentence}>
            <Button mini color={variant} title="Check" />
          </Note>
        ))}
      </Example>
      <Example name="Badge">
        <Badge label="3" />
        <Badge label="!" />
        <Badge label="" />
      </Example>
      <Example name="Progress" column>
        <Progress aria-label="Progress" progress={0} />
        <Progress aria-label="Progress" progress={0.4} />
        <Progress aria-label="Progress" progress={0.6} type="warning" stops={[0, 0.5, 1]} />
        <Progress aria-label="Progress" progress={1} type="error" />
      </Example>
      <Example name="ActivityIndicator">
        <ActivityIndicator size="small" />
        <ActivityIndicator size={40} />
      </Example>
      <Example name="TextTimer">
        <TextTimer date={inHours(75)} label={long.de} />
        <TextTimer date={inHours(5)} size="m" />
        <TextTimer date={inHours(0.5)} size="xs" />
        <TextTimer date={inHours(0.5)} inverted label="Starts in" />
        <TextTimer date={0} hideIcon state="warning" />
      </Example>
      <Example name="LinearGradient">
        {gradients.map(type => (
          <View key={type} style={{ width: 72, height: 48 }}>
            <LinearGradient type={type} />
          </View>
        ))}
      </Example>
    </>
  )
}
