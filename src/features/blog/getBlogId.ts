/** A post's id from its route: given by name, or the last word of an address such as "a-night-out-4fT2". */
export const getBlogId = ({ id, blob = '' }: { id?: string; blob?: string } = {}) =>
  id ?? blob.slice(blob.lastIndexOf('-') + 1)
