// Only browsers need a correction here: on a phone style sheets are not written as text.
export {}
