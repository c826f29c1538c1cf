import { renderHook } from '@testing-library/react-native'
import { ContentfulImageFormat, useContentfulImage } from './useContentfulImage'

const webP = ContentfulImageFormat.WebP

test.each([
  { address: '//images.example/a.png', options: { width: 10.3 }, result: 'https://images.example/a.png?w=21' },
  {
    address: 'https://images.example/a.png?w=900&r=max',
    options: { width: 50, height: 20, format: webP },
    result: 'https://images.example/a.png?w=100&r=max&fm=webp&h=40',
  },
  { address: 'https://images.example/a.png', options: { width: 0 }, result: 'https://images.example/a.png' },
  { address: 'https://cdn.example/a.png', options: { width: 50 }, result: 'https://cdn.example/a.png' },
  { address: undefined, options: { width: 50 }, result: undefined },
])('$address with $options', ({ address, options, result }) => {
  expect(renderHook(() => useContentfulImage(address, options)).result.current).toBe(result)
})
