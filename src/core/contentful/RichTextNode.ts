/** A node of a rich-text document as the CMS publishes it; the root is one too. */
export type RichTextNode = {
  nodeType: string
  content?: RichTextNode[]
  /** Only in nodes of the type "text", like the marks. */
  value?: string
  marks?: { type: string }[]
  data?: {
    /** Where a hyperlink leads. */
    uri?: string
    /** The entry or asset that the node embeds; it comes beside the document. */
    target?: { sys: { id: string } }
  }
}
