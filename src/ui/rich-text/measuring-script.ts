/** Reports the height of the page whenever it changes. Runs there, hence as text. */
export const MEASURING_SCRIPT = `(function () {
  var lastHeight = 0;
  var pending = 0;
  function measure() {
    var body = document.body;
    var height = Math.ceil(
      Math.max(body.scrollHeight, body.offsetHeight, body.getBoundingClientRect().height)
    );
    if (height > 0 && Math.abs(height - lastHeight) > 1) {
      lastHeight = height;
      window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'height', value: height }));
    }
  }
  function request() {
    cancelAnimationFrame(pending);
    pending = requestAnimationFrame(measure);
  }
  request();
  setTimeout(request, 100);
  setTimeout(request, 500);
  window.addEventListener('load', request);
  Array.prototype.forEach.call(document.images, function (image) {
    image.addEventListener('load', request);
    image.addEventListener('error', request);
  });
  if (window.ResizeObserver) new ResizeObserver(request).observe(document.body);
})()`;
