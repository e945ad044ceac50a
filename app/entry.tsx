import './startup/addMissingMethods';
import { startupLog } from './startup/startupLog';

startupLog.markPoint('initializeCore_start');

// Uses `require`, because an `import` would load the app before `markPoint` runs, and the measured
// time would be too short. With `EXPO_PUBLIC_GALLERY`, the build contains the component gallery
// instead of the app.
if (process.env.EXPO_PUBLIC_GALLERY) require('./component-library/gallery/galleryEntry');
else require('./startup/startup');
