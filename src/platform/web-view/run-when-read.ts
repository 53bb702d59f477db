/** For the head of a page: no file that the page still waits for holds the script up. */
export const runWhenRead = (script: string) => `
  document.addEventListener('readystatechange', function () {
    if (document.readyState === 'interactive') { ${script} }
  });`;
