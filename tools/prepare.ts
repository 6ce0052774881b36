/** Runs after the packages are installed: the editor and the unit tests need what the builds generate. */
import { generate } from './editions.ts';

await generate('all');
