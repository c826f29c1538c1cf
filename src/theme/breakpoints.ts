const deviceWidth = {
  min: { xs: 375, sm: 640, md: 768, lg: 1024, xl: 1280, xxl: 1536 },
  max: { xs: 639, sm: 767, md: 1023, lg: 1279, xl: 1535, xxl: 1920 },
}

const phoneContentWidth = { min: { xs: 343, sm: 544 }, max: { xs: 607, sm: 671 } }

type WideContentWidth = Record<'md' | 'lg' | 'xl' | 'xxl', number>

const layout = (contentWidth: WideContentWidth) => ({
  min: { 'device-width': deviceWidth.min, 'content-width': { ...phoneContentWidth.min, ...contentWidth } },
  max: { 'device-width': deviceWidth.max, 'content-width': { ...phoneContentWidth.max, ...contentWidth } },
})

/** Widths in points. A window of at most `regular.max['device-width'].sm` is a phone, anything wider a tablet. */
export const breakpoints = {
  narrow: layout({ md: 480, lg: 536, xl: 680, xxl: 760 }),
  regular: layout({ md: 604, lg: 676, xl: 856, xxl: 956 }),
  wide: layout({ md: 728, lg: 936, xl: 1136, xxl: 1392 }),
}
