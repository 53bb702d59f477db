import { APP_SCHEME } from '@/core/settings';

/** Addresses of the app's own scheme are paths of this site. */
const APP_LINK = new RegExp(`^${APP_SCHEME}:[/\\\\]*`, 'i');
/** The browser would run these inside this page or as a page of their own. */
const SCRIPT_SCHEMES = ['javascript:', 'vbscript:', 'data:'];
/**
 * What computers have a program for. The other apps are on phones only, yet the browser may ask
 * whether to open one, and the page takes no press until that is answered.
 */
const COMPUTER_SCHEMES = ['mailto:', 'sms:', 'tel:'];
const COMPUTERS = /^(Win|Mac|Linux x86)/;
const OTHER_APP_WAIT_MS = 1500;
const PROGRAM_FRAME_ID = 'program-frame';

/** Opens the address in this browser or in the program that it belongs to; fails when nothing does. */
export async function openUrl(url: string): Promise<void> {
  if (APP_LINK.test(url)) {
    window.open(`${window.location.origin}/${url.replace(APP_LINK, '')}`, '_self');
    return;
  }
  const { protocol, href } = new URL(url);
  if (SCRIPT_SCHEMES.includes(protocol)) throw new Error(`Refused to run a ${protocol} address`);
  if (protocol === 'http:' || protocol === 'https:') {
    openTab(href);
    return;
  }
  if (COMPUTERS.test(navigator.platform) && !COMPUTER_SCHEMES.includes(protocol)) {
    throw new Error('Only phones have the app that opens this address');
  }
  await openOtherApp(href);
}

/** A web page has no page in the system settings. */
export async function openAppSettings(): Promise<void> {
  throw new Error('The browser offers no settings page to open');
}

function openTab(href: string) {
  // With "noopener" the browser never tells whether it blocked the tab, hence the link back is cut here.
  const tab = window.open(href, '_blank');
  if (!tab) throw new Error('The browser blocked the new tab');
  tab.opener = null;
}

/** The browser reports nothing about other programs, but the page loses the focus to one that opens. */
function openOtherApp(href: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const finish = (settle: () => void) => {
      clearTimeout(timer);
      window.removeEventListener('blur', opened);
      settle();
    };
    const opened = () => finish(resolve);
    const timer = setTimeout(
      () => finish(() => reject(new Error('No program opens this address'))),
      OTHER_APP_WAIT_MS,
    );
    window.addEventListener('blur', opened);
    handOver(href);
  });
}

/** In a hidden frame, since some browsers show an error page in place of the one that asked. */
function handOver(href: string) {
  // The last one stays until then: the browser may still be asking the person about it.
  document.getElementById(PROGRAM_FRAME_ID)?.remove();
  const frame = document.createElement('iframe');
  frame.id = PROGRAM_FRAME_ID;
  frame.hidden = true;
  frame.src = href;
  document.body.append(frame);
}
