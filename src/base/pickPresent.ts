type Present<Fields> = { [Name in keyof Fields]?: NonNullable<Fields[Name]> }

/** A record without the fields that have no value. */
export const pickPresent = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(
    Object.entries(fields).filter(([, value]) => value !== null && value !== undefined),
  ) as Present<Fields>
