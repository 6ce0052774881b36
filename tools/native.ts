/** `npm run native -- --edition <id>` makes the projects for Android Studio and Xcode, in `android/` and `ios/`. */
import { parseArgs } from 'node:util';
import { describeNativeApp } from './native/app.ts';
import { checkForKeys, writeProjects } from './native/projects.ts';
import { fail, run } from './run.ts';
import { defaultEdition, readArgs } from './settings.ts';

const { edition } = parseArgs({
  args: readArgs(),
  options: { edition: { type: 'string', default: defaultEdition } },
}).values;

try {
  checkForKeys('.');
  // Comes before the build, so that a wrong id, version, build number or Firebase file throws to
  // the catch below before any time goes into building.
  const app = await describeNativeApp(edition);
  // A falsy result skips the catch, so the run has to end here, or writeProjects would go on with
  // whatever dist/release holds.
  if (!(await run('tools/build.ts', ['--edition', edition]))) process.exit(1);
  await writeProjects(app, 'dist/release', '.');
  console.log(
    `\n${app.name} ${app.version} (${app.build}), ${app.id}, ${app.firebase ? 'with' : 'without'} push.`,
  );
  console.log('Open android/ in Android Studio and ios/App/App.xcodeproj in Xcode.');
} catch (error) {
  fail((error as Error).message);
}
