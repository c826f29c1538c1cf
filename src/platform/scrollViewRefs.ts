// A phone's scroll views tell their refs what belongs to them.
export {}
