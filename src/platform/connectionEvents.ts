// A phone tells by itself when its connection comes and goes.
export {}
