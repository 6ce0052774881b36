/** Runs after the packages are installed and before the unit tests, which need what the builds generate. */
import { generate } from './editions.ts';

await generate('all');
