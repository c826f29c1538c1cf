type GridRouteParams = { params?: object; isLive?: boolean } | undefined

/** Screens of the app hand on the parameters of the read; a link has only its own flag. */
export const getListParams = ({ params, isLive }: NonNullable<GridRouteParams> = {}) => ({
  ...(isLive !== undefined && { isLive }),
  ...params,
})
