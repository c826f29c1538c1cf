import { useState } from 'react'
import { CheckboxInput } from '@/design-system/components/CheckboxInput'
import { DatePickerInput } from '@/design-system/components/DatePickerInput'
import { FormError } from '@/design-system/components/FormError'
import { PasswordInput } from '@/design-system/components/PasswordInput'
import { RadioInput } from '@/design-system/components/RadioInput'
import { SearchBar } from '@/design-system/components/SearchBar'
import { TextInput } from '@/design-system/components/TextInput'
import { IconSource } from '@/design-system/icons'
import { Example } from './Example'
import { long } from './samples'

const options = ['Visa', long.de, long.bg].map(label => ({ label, value: label }))

export function Inputs() {
  const [text, setText] = useState('')
  const [password, setPassword] = useState('')
  const [date, setDate] = useState<Date>()
  const [isChecked, setIsChecked] = useState(false)
  const [selected, setSelected] = useState('Visa')
  const field = { value: text, onChangeText: setText }

  return (
    <>
      <Example name="TextInput" column>
        <TextInput {...field} label="Name" required placeholder="As on your card" helperText={long.sentence} />
        <TextInput {...field} label="With an error" error helperText={long.sentenceBg} prefix={IconSource.Bell} />
        <TextInput {...field} label="Disabled" disabled placeholder="Closed" helperText="Not now" postfix="hours" />
        <TextInput {...field} label="Loading" loading />
        <TextInput {...field} label="Voucher" mask="9999 9999 9999 9999" keyboardType="number-pad" />
        <TextInput {...field} label="Reason" multiline numberOfLines={3} />
      </Example>
      <Example name="PasswordInput" column>
        <PasswordInput value={password} onChangeText={setPassword} label="Password" />
      </Example>
      <Example name="DatePickerInput" column>
        <DatePickerInput
          label="Date"
          placeholder="dd/mm/yyyy"
          confirmText="Confirm"
          cancelText="Cancel"
          value={date}
          onValueChange={setDate}
        />
      </Example>
      <Example name="SearchBar" column>
        <SearchBar {...field} placeholder={long.title} />
      </Example>
      <Example name="CheckboxInput" column>
        <CheckboxInput required value={isChecked} onValueChange={setIsChecked}>
          {long.sentence}
        </CheckboxInput>
        <CheckboxInput error value={isChecked} onValueChange={setIsChecked}>
          {long.sentenceBg}
        </CheckboxInput>
      </Example>
      <Example name="RadioInput" column>
        <RadioInput label="Method" required options={options} selected={selected} onChange={setSelected} />
        <RadioInput
          direction="vertical"
          label="With an error"
          error
          helperText="Choose one"
          options={options}
          selected={selected}
          onChange={setSelected}
        />
      </Example>
      <Example name="FormError" column>
        <FormError>{long.sentence}</FormError>
      </Example>
    </>
  )
}
