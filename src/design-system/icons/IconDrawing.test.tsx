import { render } from '@testing-library/react-native'
import { Path } from 'react-native-svg'
import { IconDrawing } from './IconDrawing'
import { IconSource } from './IconSource'
import { readDrawing } from './readDrawing'

test('every member has a drawing', () => {
  const broken = Object.values(IconSource).filter(source => {
    const { shapes } = readDrawing(source)
    return shapes.length === 0 || shapes.some(({ path }) => !/^m[\s\d.,mlhvcsqtaz-]+$/i.test(path))
  })
  expect(broken).toEqual([])
})

test('a tinted drawing takes the colour asked for, a mark keeps its own', () => {
  const fills = (source: IconSource) =>
    render(<IconDrawing source={source} width={24} height={24} color="#123456" />)
      .UNSAFE_getAllByType(Path)
      .map(path => path.props.fill)
  expect(fills(IconSource.Bell)).toEqual(['#123456'])
  expect(fills(IconSource.Ing)).not.toContain('#123456')
})

test.each(['iconsPigeon', 'constructor', undefined])('%s, no member, leaves its room empty', source => {
  const drawing = render(<IconDrawing source={source as IconSource} width={24} height={24} />)
  expect(drawing.UNSAFE_queryAllByType(Path)).toHaveLength(0)
  expect(drawing.toJSON()).toMatchObject({ props: { bbWidth: 24, bbHeight: 24 } })
})
