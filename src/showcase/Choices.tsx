import { useState } from 'react'
import { Checkbox } from '@/design-system/atoms/Checkbox'
import { Radio } from '@/design-system/atoms/Radio'
import { Switch } from '@/design-system/atoms/Switch'
import { Tag } from '@/design-system/atoms/Tag'
import { Dots } from '@/design-system/components/Dots'
import { Pagination } from '@/design-system/components/Pagination'
import { Pill } from '@/design-system/components/Pill'
import { SegmentedControl } from '@/design-system/components/SegmentedControl'
import { TagGroup } from '@/design-system/components/TagGroup'
import { IconSource } from '@/design-system/icons'
import { Example } from './Example'
import { long } from './samples'

const tags = ['Slots', 'Roulette', long.de, 'Blackjack', long.bg].map(label => ({ id: label, label }))

export function Choices() {
  const [isOn, setIsOn] = useState(true)
  const [ids, setIds] = useState(['Slots'])
  const [index, setIndex] = useState(0)

  return (
    <>
      <Example name="Checkbox">
        <Checkbox value={isOn} onValueChange={setIsOn} accessibilityLabel="Choice" />
        <Checkbox value={!isOn} onValueChange={value => setIsOn(!value)} accessibilityLabel="Opposite" />
      </Example>
      <Example name="Radio">
        <Radio selected />
        <Radio />
        <Radio selected error />
        <Radio error />
      </Example>
      <Example name="Switch">
        <Switch value={isOn} onChange={setIsOn} accessibilityLabel="Choice" />
        <Switch value={!isOn} onChange={value => setIsOn(!value)} accessibilityLabel="Opposite" />
        <Switch value onChange={setIsOn} disabled accessibilityLabel="Disabled" />
        <Switch value={false} onChange={setIsOn} disabled accessibilityLabel="Disabled" />
      </Example>
      <Example name="Tag">
        <Tag label="Plain" iconLeft={IconSource.Bell} />
        <Tag label="Selected" selected iconRight={IconSource.Close} />
        <Tag label="Disabled" disabled iconLeft={IconSource.Bell} />
        <Tag label="Both" selected disabled />
      </Example>
      <Example name="TagGroup" column>
        <TagGroup items={tags} selectedIds={ids} onSelectionChange={setIds} disabledIds={['Blackjack']} />
        <TagGroup
          items={tags}
          selectionMode="single"
          disallowEmptySelection
          selectedIds={ids.slice(0, 1)}
          onSelectionChange={setIds}
        />
        <TagGroup items={tags} selectionMode="none" />
      </Example>
      <Example name="Pill">
        {['€ 10', '€ 50', '€ 1.000'].map((label, position) => (
          <Pill key={label} label={label} bold selected={position === index} onPress={() => setIndex(position)} />
        ))}
        <Pill label={long.de} />
      </Example>
      <Example name="SegmentedControl" column>
        <SegmentedControl options={['All', 'Unread', 'Archive']} selectedIndex={index} onChange={setIndex} />
        <SegmentedControl
          options={[long.de, 'Bonus', long.bg]}
          selectedIndex={index}
          onChange={setIndex}
          dots={[true, false, true]}
        />
      </Example>
      <Example name="Dots">
        <Dots numberOfDots={3} selectedIndex={index} setSelectedIndex={setIndex} />
        <Dots numberOfDots={14} selectedIndex={index} />
      </Example>
      <Example name="Pagination" column>
        <Pagination current={index} total={3} textDivider="of" onChange={setIndex} />
      </Example>
    </>
  )
}
