const { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser build holds the settings of app.config.ts in its code, so they belong to the cache's key.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp.extra);

config.transformerPath = path.join(__dirname, 'scripts', 'transformWorker.js');

// The license notices ship as an asset, which keeps them out of the bytecode.
config.resolver.assetExts.push('md');

// Screens and services evaluate when they are first used, not when the app starts.
const getTransformOptions = config.transformer.getTransformOptions;
config.transformer.getTransformOptions = async (...args) => {
  const options = await getTransformOptions?.(...args);
  return { ...options, transform: { ...options?.transform, inlineRequires: true } };
};

// The first page of the browser build names every route before it has loaded their files.
const routeNames = path.join(__dirname, '.cache', 'routeNames.json');
const routes = readdirSync(path.join(__dirname, 'src/qvo/routes'), { recursive: true });
const names = routes.filter((file) => /\.tsx?$/.test(file)).map((file) => `./${file}`);
const text = JSON.stringify(names.sort());
// Another build may be reading it just now.
if (!existsSync(routeNames) || readFileSync(routeNames, 'utf8') !== text) {
  mkdirSync(path.dirname(routeNames), { recursive: true });
  writeFileSync(routeNames, text);
}

// zod carries 320 KB of messages in other languages that the app never shows.
const noLocales = path.join(__dirname, 'scripts', 'empty-module.js');
config.resolver.resolveRequest = (context, name, platform) => {
  if (name === '@qvo/navigation/routeNames') return { type: 'sourceFile', filePath: routeNames };
  const resolution = context.resolveRequest(context, name, platform);
  const isZodLocales =
    resolution.type === 'sourceFile' &&
    /zod[\\/]v4[\\/]locales[\\/]index\.c?js$/.test(resolution.filePath);
  return isZodLocales ? { type: 'sourceFile', filePath: noLocales } : resolution;
};

module.exports = config;
