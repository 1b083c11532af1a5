/** The flag set's single files come without types. */
declare module 'country-flag-icons/string/3x2/*' {
  const xml: string;
  export default xml;
}
