/** A closed set of the back end's texts: every member's value is its own name. */
export const members = <const Names extends readonly string[]>(...names: Names) =>
  Object.fromEntries(names.map(name => [name, name])) as { readonly [Name in Names[number]]: Name }

/** Whether the text is exactly one of the members. */
export const isMember = <Member extends string>(set: Readonly<Record<Member, string>>, text: unknown): text is Member =>
  Object.values(set).includes(text)

/** The member that the text names in upper or lower camel case; the back end writes some refusals either way. */
export function findMember<Member extends string>(set: Readonly<Record<Member, Member>>, text: unknown) {
  const lowerFirst = (value: unknown) => typeof value === 'string' && value.charAt(0).toLowerCase() + value.slice(1)
  return typeof text === 'string'
    ? Object.values<Member>(set).find(member => lowerFirst(member) === lowerFirst(text))
    : undefined
}
