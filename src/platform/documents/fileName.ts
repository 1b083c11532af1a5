/** A name that every system accepts and that can't lead into another folder. */
export function fileName(name: string): string {
  return name.replace(/[\\/:*?"<>|\r\n\t]+/g, '-').replace(/^\.+/, '');
}

/** The same, with the ending that belongs to the content of a data address. */
export function fileNameFor(name: string, dataAddress: string): string {
  const [, ending] = /^data:\w+\/(\w+)/.exec(dataAddress) ?? [];
  return ending ? `${fileName(name)}.${ending}` : fileName(name);
}
