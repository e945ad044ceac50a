import './startup/addMissingMethods';
import { startupLog } from './startup/startupLog';

startupLog.markPoint('initializeCore_start');

// An `import` would load the app before `markPoint` runs, so the measured startup time would be too
// short.
if (process.env.EXPO_PUBLIC_GALLERY) require('./component-library/gallery/galleryEntry');
else require('./startup/startup');
