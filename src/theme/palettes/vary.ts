type Changes<Tokens> = { [Key in keyof Tokens]?: Tokens[Key] extends string ? string : Changes<Tokens[Key]> }

/** A palette that shares the design of another and differs in the given colours. */
export function vary<Tokens extends object>(base: Tokens, changes: Changes<Tokens>): Tokens {
  const varied = { ...base }
  for (const key of Object.keys(changes) as (keyof Tokens)[]) {
    const change = changes[key]
    varied[key] = (typeof change === 'object' ? vary(base[key] as object, change) : change) as Tokens[typeof key]
  }
  return varied
}
