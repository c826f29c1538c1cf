import { useUnistyles } from 'react-native-unistyles'
import { THEME_STORAGE_KEY } from '@/base/constants'
import { DiagnosticsCard, DiagnosticsPage } from './DiagnosticsPage'
import { KeyValue, MISSING } from './KeyValue'
import { StoredValue } from './StoredValue'

const surfaces = [
  'root',
  'main-primary',
  'secondary',
  'tertiary',
  'brand-primary',
  'brand-secondary',
  'error-primary',
  'error-secondary',
  'error-tertiary',
  'warning-primary',
  'warning-secondary',
  'warning-tertiary',
  'info-primary',
  'info-secondary',
  'info-tertiary',
  'success-primary',
  'success-secondary',
  'success-tertiary',
] as const

const radii = {
  Brand: 'brand',
  Button: 'button',
  Full: 'full',
  Large: 'lg',
  Medium: 'md',
  None: 'none',
  Small: 'sm',
  Stamp: 'stamp',
  Switcher: 'switcher',
  Thumbnail: 'thumbnail',
  'Extra-large': 'xl',
} as const

export function DesignSystemScreen() {
  const { theme, rt } = useUnistyles()
  const { color, radius, spacing } = theme

  return (
    <DiagnosticsPage>
      <DiagnosticsCard title="App storage">
        <StoredValue title="Theme choice" storageKey={THEME_STORAGE_KEY} missing={MISSING} />
      </DiagnosticsCard>
      <DiagnosticsCard title="General">
        <KeyValue title="Theme name" value={rt.themeName} />
        <KeyValue title="Device color scheme" value={rt.colorScheme} />
        <KeyValue title="Adaptive" value={rt.hasAdaptiveThemes} />
        <KeyValue title="Right-to-Left" value={rt.rtl} />
        <KeyValue title="Font scale" value={rt.fontScale} />
        <KeyValue title="Pixel ratio" value={rt.pixelRatio} />
      </DiagnosticsCard>
      <DiagnosticsCard title="Color">
        {surfaces.map(name => (
          <KeyValue key={name} title={`color.surface.${name}`} value={color.surface[name]} />
        ))}
      </DiagnosticsCard>
      <DiagnosticsCard title="Spacing">
        <KeyValue title="Grid size" value={spacing.gridSize()} />
        <KeyValue title="None" value={spacing.none} />
      </DiagnosticsCard>
      <DiagnosticsCard title="Radius">
        {Object.entries(radii).map(([title, name]) => (
          <KeyValue key={name} title={title} value={radius[name]} />
        ))}
      </DiagnosticsCard>
    </DiagnosticsPage>
  )
}
