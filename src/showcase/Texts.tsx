import { Divider } from '@/design-system/atoms/Divider'
import { Text } from '@/design-system/atoms/Text'
import { Typography } from '@/design-system/atoms/Typography'
import { BulletList } from '@/design-system/components/BulletList'
import { Link } from '@/design-system/components/Link'
import { TextDivider } from '@/design-system/components/TextDivider'
import { FontType, TypeStyle } from '@/theme'
import { Example } from './Example'
import { long } from './samples'

export function Texts() {
  return (
    <>
      <Example name="Typography" column>
        {Object.values(TypeStyle).map(name => {
          const Element = Typography[name]
          return <Element key={name}>{`${name}: ${long.bg}`}</Element>
        })}
        <Typography.Display6 type="secondary">secondary</Typography.Display6>
        <Typography.Display6 type="tertiary">tertiary</Typography.Display6>
      </Example>
      <Example name="Text">
        {Object.values(FontType).map(name => {
          const Element = Text[name]
          return <Element key={name}>{name}</Element>
        })}
      </Example>
      <Example name="Link">
        <Link typeStyle="subtitle1">accent</Link>
        <Link typeStyle="display6" color="neutral">
          neutral
        </Link>
      </Example>
      <Example name="BulletList" column>
        <BulletList typeStyle="subtitle1" items={[long.sentence, long.sentenceBg]} />
        <BulletList typeStyle="display6" ordered items={[long.title, long.de]} />
      </Example>
      <Example name="TextDivider, Divider" column>
        <TextDivider text={long.title} />
        <Divider />
      </Example>
    </>
  )
}
