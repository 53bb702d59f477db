// The browser moves a focused field into view by itself.
export { Fragment as KeyboardProvider } from 'react';
