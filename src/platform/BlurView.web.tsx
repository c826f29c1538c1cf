/** Fills its parent with a dark blur of what lies behind. */
export const BlurView = () => <div style={{ position: 'absolute', inset: 0, backdropFilter: 'blur(12px)' }} />
