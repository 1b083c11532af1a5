/** A choice of a drop-down list: a text, or a record that the owner puts into words. */
export type DropdownOption = string | object;

export const isDisabledOption = (option: DropdownOption): boolean =>
  typeof option === 'object' && 'isDisabled' in option && option.isDisabled === true;

/** The options that hold the searched text, in one of the named members where they are records. */
export function findOptions<Option extends DropdownOption>(
  options: readonly Option[],
  searchText: string,
  members: readonly (keyof Option)[] = [],
): readonly Option[] {
  if (!searchText) return options;
  const query = searchText.trim().toLowerCase();
  const holdsQuery = (value: unknown) =>
    value !== undefined && value !== null && String(value).toLowerCase().includes(query);

  return options.filter(option =>
    typeof option === 'string'
      ? holdsQuery(option)
      : members.some(member => holdsQuery(option[member])),
  );
}
