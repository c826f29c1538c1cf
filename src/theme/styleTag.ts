// Style sheets of a phone are no text.
export {}
