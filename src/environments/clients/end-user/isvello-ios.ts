/** The same app for the iOS store. */
export { default } from './isvello';
