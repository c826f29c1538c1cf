import { VideoView, type VideoViewProps } from 'expo-video'

/** A film without controls that fills its frame. */
export const FilmView = ({ style, ...rest }: VideoViewProps) => (
  <VideoView {...rest} nativeControls={false} style={[fill, style]} />
)

/** The browser's video reads plain styles only, and keeps its own size without these. */
const fill = { position: 'absolute', inset: 0, width: '100%', height: '100%', pointerEvents: 'none' } as const
