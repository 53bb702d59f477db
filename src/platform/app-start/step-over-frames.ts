/**
 * The router counts the pages that it leads back over. The browser's history also counts each link
 * that was followed in a frame, so the same number of steps would end within the page.
 */
export function stepOverFrames() {
  if (!window.navigation) return;
  window.history.go = (pages = 0) => {
    const { currentEntry } = window.navigation;
    const target = window.navigation.entries()[(currentEntry?.index ?? 0) + pages];
    if (!target) return;
    const { committed, finished } = window.navigation.traverseTo(target.key);
    // Fails when another page is opened meanwhile.
    Promise.all([committed, finished]).catch(() => {});
  };
}
