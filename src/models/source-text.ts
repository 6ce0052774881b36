/** What the app translates where it shows; `npm run texts` knows the texts of the records by this type. */
export type SourceText = string;
