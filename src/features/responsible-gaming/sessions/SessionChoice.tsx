import { useId } from 'react'
import { View, type ViewProps } from 'react-native'
import { Button } from '@/design-system/atoms/Button'
import { Grid } from '@/design-system/components/Grid'
import { InputHelperText } from '@/design-system/components/InputHelperText'
import { SessionQuestion } from './SessionQuestion'

type SessionChoiceProps = Pick<ViewProps, 'onLayout'> & {
  question: string
  options: { label: string; value: number }[]
  minItemWidth: number
  selected?: number
  error?: string
  onChange: (value: number) => void
}

/** A question with a few ready answers. */
export function SessionChoice({
  question,
  options,
  minItemWidth,
  selected,
  error,
  onChange,
  onLayout,
}: SessionChoiceProps) {
  const errorId = useId()
  return (
    <SessionQuestion question={question} onLayout={onLayout}>
      <View role="radiogroup" accessibilityLabel={question} aria-invalid={!!error} aria-describedby={error && errorId}>
        <Grid minItemWidth={minItemWidth} gap={8}>
          {options.map(({ label, value }) => (
            <Button
              key={value}
              role="radio"
              aria-checked={value === selected}
              type={value === selected ? 'primary' : 'secondary'}
              title={label}
              onPress={() => onChange(value)}
            />
          ))}
        </Grid>
        <InputHelperText id={errorId} helperText={error} error={error} />
      </View>
    </SessionQuestion>
  )
}
