// react-native-web and expo ask for the colour scheme while they load; jsdom has no matchMedia.
window.matchMedia ??= () => ({ matches: false, addListener() {}, removeListener() {} });
