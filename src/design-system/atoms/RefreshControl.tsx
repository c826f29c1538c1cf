import type { RefreshControlProps } from 'react-native'
import { useUnistyles } from 'react-native-unistyles'
import { RefreshControl as NativeRefreshControl } from '@/platform/RefreshControl'

export function RefreshControl(props: RefreshControlProps) {
  const { icon, surface } = useUnistyles().theme.color
  return (
    <NativeRefreshControl
      colors={[icon.primary]}
      tintColor={icon.primary}
      progressBackgroundColor={surface['main-primary']}
      {...props}
    />
  )
}
