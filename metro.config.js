const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/** Of this library the app only writes and reads documents: the server's three quarters of it stay out. */
const slimmer = { graphql: 'graphql/language' };

config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, slimmer[name] ?? name, platform);

module.exports = config;
