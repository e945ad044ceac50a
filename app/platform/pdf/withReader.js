const { mkdirSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');
const { readerPage } = require('./readerPage');

/** Puts the page that draws documents into the app, where its web view finds it. */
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
