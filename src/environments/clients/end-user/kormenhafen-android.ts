/** The same app for the Android store. */
export { default } from './kormenhafen';
