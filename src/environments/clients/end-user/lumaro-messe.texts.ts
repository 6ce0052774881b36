/**
 * Gives WebApp its own wording for one text key; App stays empty.
 */
export default { App: {}, WebApp: { Ladestationen: 'Ladestationen der Messe' } };
