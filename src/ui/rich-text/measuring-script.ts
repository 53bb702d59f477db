/**
 * Reports the height of the page whenever it changes. Runs there, hence as text. A page that follows
 * the height of its frame would grow for ever: when it grows again and again without any news, it gets
 * a fixed height and scrolls.
 */
export const MEASURING_SCRIPT = `(function () {
  var lastHeight = 0;
  var pending = 0;
  var growths = 0;
  var isFixed = false;
  var width = innerWidth;
  function measure() {
    var body = document.body;
    var height = Math.ceil(
      Math.max(body.scrollHeight, body.offsetHeight, body.getBoundingClientRect().height)
    );
    if (isFixed || height <= 0 || Math.abs(height - lastHeight) <= 1) return;
    if (height > lastHeight) growths += 1;
    if (growths > 8) {
      isFixed = true;
      height = 600;
      document.documentElement.style.overflow = 'hidden';
      body.style.cssText += ';height:100vh!important;overflow-y:auto!important';
    }
    lastHeight = height;
    window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'height', value: height }));
  }
  function request() {
    cancelAnimationFrame(pending);
    pending = requestAnimationFrame(measure);
  }
  function hearNews() {
    growths = 0;
    request();
  }
  request();
  setTimeout(request, 100);
  setTimeout(request, 500);
  window.addEventListener('load', hearNews);
  window.addEventListener('click', hearNews);
  window.addEventListener('resize', function () {
    if (innerWidth !== width) hearNews();
    width = innerWidth;
  });
  Array.prototype.forEach.call(document.images, function (image) {
    image.addEventListener('load', hearNews);
    image.addEventListener('error', hearNews);
  });
  if (window.ResizeObserver) new ResizeObserver(request).observe(document.body);
})()`;
