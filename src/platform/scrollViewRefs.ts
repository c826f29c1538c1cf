// Only browsers need a correction here: on a phone scroll views handle their refs properly.
export {}
