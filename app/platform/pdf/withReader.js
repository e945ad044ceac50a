const { mkdirSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');
const { readerPage } = require('./readerPage');

/**
 * Adds the page that renders PDFs to the files of the Android app, so that a web view can load it.
 */
module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const assets = path.join(project.modRequest.platformProjectRoot, 'app/src/main/assets');
      mkdirSync(assets, { recursive: true });
      writeFileSync(path.join(assets, 'pdf-reader.html'), readerPage());
      return project;
    },
  ]);
