import { render, screen } from '@testing-library/react-native'
import { Progress } from './Progress'

test.each([
  { progress: 0 / 0, now: 0 },
  { progress: -0.2, now: 0 },
  { progress: 0.5, now: 50 },
  { progress: 1.4, now: 100 },
])('$progress fills $now percent', ({ progress, now }) => {
  render(<Progress aria-label="Points" progress={progress} />)
  expect(screen.getByRole('progressbar', { name: 'Points' })).toHaveAccessibilityValue({ now })
})
