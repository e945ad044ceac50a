import './startup/addMissingMethods';
import { startupLog } from './startup/startupLog';

startupLog.markPoint('initializeCore_start');

// Loads the app after the mark, so that the measured time includes loading. The variable is set
// when the app is built, so that the bundle contains either the gallery or the app.
if (process.env.EXPO_PUBLIC_GALLERY) require('./component-library/gallery/galleryEntry');
else require('./startup/startup');
