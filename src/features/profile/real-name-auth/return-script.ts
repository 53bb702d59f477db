import { RETURN_PREFIX } from './return-address';

/**
 * Tells the app when a phone's page leads back, also where its view doesn't ask before it follows.
 * Newer browsers hold the functions of `location` fixed, and there the view always asks.
 */
export const RETURN_SCRIPT = `(function () {
  function isReturn(url) { return String(url).indexOf('${RETURN_PREFIX}') === 0; }
  function tell(url) { window.ReactNativeWebView.postMessage(String(url)); }

  function watch(owner, name) {
    var open = owner[name];
    owner[name] = function (url) {
      if (!isReturn(url)) return open.apply(owner, arguments);
      tell(url);
      return null;
    };
  }
  watch(location, 'assign');
  watch(location, 'replace');
  watch(window, 'open');

  document.addEventListener('click', function (event) {
    var link = event.target.closest && event.target.closest('a[href]');
    if (!link || !isReturn(link.href)) return;
    event.preventDefault();
    tell(link.href);
  }, true);

  var address = location.href;
  setInterval(function () {
    if (location.href === address) return;
    address = location.href;
    tell(address);
  }, 300);
})();
true;`;
