/**
 * The brand colour of a theme. A theme without a line here gets a colour of its own from its name; text colours
 * and shades are worked out by the build, so that they can be read on it.
 */
export const themes: Readonly<Record<string, string>> = {
  'theme-brivo': '#1f4e9e',
  'theme-brivo-playground': '#0079a1',
  'theme-haldenwerk-test-employee': '#c2410c',
  'theme-haldenwerk-test-employer': '#c2410c',
  'theme-isvello': '#c8102e',
  'theme-isvello-ios': '#c8102e',
  'theme-kormenhafen': '#003d73',
  'theme-kormenhafen-android': '#003d73',
  'theme-korvelin': '#1f4e9e',
  'korvelin-brivo-marvik': '#1f4e9e',
  'korvelin-brivo-vantos': '#1f4e9e',
  'theme-lumaro-flotte': '#14606e',
  'theme-lumaro-showcase': '#14606e',
  'theme-orlessa': '#2f7d32',
  'theme-orlessa-test': '#2f7d32',
  'theme-quillon': '#0b6b53',
  'theme-salmenwoerth': '#4f7a12',
  'theme-salmenwoerth-ios': '#4f7a12',
  'theme-sonnfeld': '#f2b705',
  'theme-standortpartner-tavek': '#b0185e',
  'theme-standortpartner-tavekdemo': '#b0185e',
  'theme-terqona-employee': '#007a6c',
  'theme-terqona-employer': '#007a6c',
  'theme-velmara': '#5b2a86',
  'theme-yssenzell': '#0a6cb5',
  'theme-yssenzell-test': '#0a6cb5',
};
