export type GetTestGamesV2Params = {
  resultsPerPage?: number
  /** Sent when empty, too. */
  searchString?: string
  currentPageNumber?: number
}
