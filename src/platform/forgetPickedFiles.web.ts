/** A page only borrows the files that a player chooses. */
export const forgetPickedFiles = () => {}
