/** Offers a link to the player's other apps. Tells whether the link was copied instead, where there is nothing to offer it to. */
export type Share = (link: { title: string; url: string }) => Promise<{ isCopied: boolean }>
