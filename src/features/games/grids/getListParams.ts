type GridRouteParams = { params?: object; isLive?: boolean } | undefined

/** Screens of the app pass on the parameters of their request as `params`. A link can only set `isLive`. */
export const getListParams = ({ params, isLive }: NonNullable<GridRouteParams> = {}) => ({
  ...(isLive !== undefined && { isLive }),
  ...params,
})
