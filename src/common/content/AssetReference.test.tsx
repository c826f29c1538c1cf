import { render, screen } from '@testing-library/react-native'
import { AssetReference } from './AssetReference'

jest.mock('@/common/web-pages/WebView', () => ({
  WebView: ({ source }: { source: { uri: string } }) => {
    const { Text } = jest.requireActual('react-native')
    return <Text>{source.uri}</Text>
  },
}))
jest.mock('@/core/account/useAuthenticatedStartup', () => ({ useAuthenticatedStartup: () => undefined }))

test.each([
  ['https://pages.example/?id={user_id}&language={language}', 'https://pages.example/?id={user_id}&language=EN'],
  ['javascript:alert(1)', undefined],
  ['http://pages.example/', undefined],
  ['data:text/html,hello', undefined],
])('a visitor sees %s as %s', (iframeUrl, shown) => {
  render(<AssetReference component={{ __typename: 'AssetReference', asset: null, iframeUrl, aspectRatioMobile: 0 }} />)
  expect(screen.queryByText(/./)?.props.children).toBe(shown)
})
