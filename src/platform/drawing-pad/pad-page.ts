import { CANVAS_SCRIPT } from './canvas-script';

/** The canvas as a page. It tells its news, and the answers to numbered questions, as JSON. */
export const makePadPage = (settings: object) => `<!DOCTYPE html>
<html>
<head>
<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no">
</head>
<body>
<script>
function tell(news) { window.ReactNativeWebView.postMessage(JSON.stringify(news)); }
var pad = ${CANVAS_SCRIPT}(document.body, ${JSON.stringify(settings)}, function (event) { tell({ event: event }); });
</script>
</body>
</html>`;
