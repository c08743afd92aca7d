// The quick half of `npm test`, for while you work: only the unit tests that your changes since main can touch.
import { checkCode } from './checkCode.mjs';
import { installPackages } from './machine.mjs';
import { finish } from './steps.mjs';

installPackages();
await checkCode('--changedSince=main --passWithNoTests');
finish();
