/*
 * Checks the plain functions behind a post's page: which pictures it shows and how high, and how
 * its time reads.
 */
import { getCarouselImages, heightAt } from './carousel-images';
import { formatTime } from './format-time';

const PHOTO = { url: 'a.png', width: 720, height: 960 };

// At a width of 375, 960 / 720 gives 500, no size gives a square, and 90 / 900 gives 38, raised to
// 200.
test.each([
  [{ mediaType: 1, images: [PHOTO], coverUrl: 'c.png' }, [500]],
  [{ mediaType: 1, images: [], coverUrl: 'c.png' }, [375]],
  [{ mediaType: 1, images: [{ url: 'a.png', width: 0, height: 0 }] }, [375]],
  [{ mediaType: 1, images: [{ url: 'a.png', width: 900, height: 90 }] }, [200]],
  [{ mediaType: 0, images: [PHOTO] }, []],
])('of %j the pictures are so high: %j', (post, heights) => {
  expect(getCarouselImages(post).map((image) => heightAt(375, image))).toEqual(heights);
});

// In a leap year the first is one second short of 29 days, the second exactly 30.
test.each([
  ['2024-02-05 12:00:01', '28天前'],
  ['2024-02-04 12:00:00', '2024/2/4'],
  ['昨天', '昨天'],
])('%j reads %j on the fifth of March', (text, shown) => {
  jest.useFakeTimers({ now: new Date('2024-03-05T12:00:00+08:00') });
  expect(formatTime(text)).toBe(shown);
  jest.useRealTimers();
});
