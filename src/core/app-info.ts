import Constants from 'expo-constants';

const { name, version } = Constants.expoConfig ?? {};

/** The app as its build names it. */
export const APP_NAME = name || '禾翼云途';
export const APP_VERSION = version || '1.0.0';
