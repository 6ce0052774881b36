/**
 * The brand colour of a theme. A theme without a line here gets a colour of its own from its name; text colours
 * and shades are worked out by the build, so that they can be read on it.
 */
export const themes: Readonly<Record<string, string>> = {
  'theme-quillon': '#0b6b53',
  'theme-brivo': '#1f4e9e',
  'theme-korvelin': '#1f4e9e',
  'theme-sonnfeld': '#f2b705',
  'theme-velmara': '#5b2a86',
};
