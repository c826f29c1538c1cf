export type OptInItemRequest = {
  optIn: boolean
}
