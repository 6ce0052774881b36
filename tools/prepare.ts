/** Runs after an installation and before the unit tests: they and the editor need what the builds generate. */
import { generate } from './editions.ts';

await generate('all');
