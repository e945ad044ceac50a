import './startup/addMissingMethods';
import { startupLog } from './startup/startupLog';

startupLog.markPoint('initializeCore_start');

// Loaded after the mark, so that the time of its own loading counts. The variable is known when
// the app is built, and what it rules out is not in the bundle.
if (process.env.EXPO_PUBLIC_GALLERY) require('./component-library/gallery/galleryEntry');
else require('./startup/startup');
