// A phone marks by itself what an attached keyboard acts on.
export {}
