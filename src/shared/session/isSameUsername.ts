const plain = (username: string) => username.trim().toLowerCase();

/** A customer may type their username in capitals one day, and in small letters the next. */
export const isSameUsername = (one: string, other: string) => plain(one) === plain(other);
