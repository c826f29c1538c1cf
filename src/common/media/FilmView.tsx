import { VideoView, type VideoViewProps } from 'expo-video'

/** A film without controls that fills its frame; until it plays, what lies beneath shows through. */
export const FilmView = ({ style, ...rest }: VideoViewProps) => (
  <VideoView {...rest} surfaceType="textureView" nativeControls={false} style={[fill, style]} />
)

/** The browser's video reads plain styles only, and keeps its own size without these. */
const fill = { position: 'absolute', inset: 0, width: '100%', height: '100%', pointerEvents: 'none' } as const
