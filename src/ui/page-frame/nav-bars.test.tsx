/*
 * Checks where the back button leads and that the mall bar's colours win over the caller's. The
 * bars are drawn in the `SafeArea` wrapper, with the router replaced by mocks that record the
 * calls.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { router } from 'expo-router';
import { SafeArea } from '@/test/safe-area';
import { AppNavBar } from './app-nav-bar';
import { MallNavBar } from './mall-nav-bar';

jest.mock('expo-router', () => ({
  router: { canGoBack: jest.fn(), back: jest.fn(), replace: jest.fn() },
  // `LightStatusBar` asks for this when the dark mall bar is drawn.
  useIsFocused: () => true,
}));

const pressBack = () => fireEvent.click(screen.getByRole('button', { name: '返回' }));

test('back goes to the screen before, or home without one, unless the caller takes it over', () => {
  const { rerender } = render(<AppNavBar />, { wrapper: SafeArea });
  jest.mocked(router.canGoBack).mockReturnValue(false);
  pressBack();
  expect(router.back).not.toHaveBeenCalled();
  expect(router.replace).toHaveBeenCalledWith('/');
  jest.mocked(router.canGoBack).mockReturnValue(true);
  pressBack();
  expect(router.back).toHaveBeenCalledTimes(1);

  // The mocks aren't cleared in between, so `back` staying at one call proves that `onBack` took
  // the place of the default and didn't run beside it.
  const onBack = jest.fn();
  rerender(<AppNavBar onBack={onBack} />);
  pressBack();
  expect(onBack).toHaveBeenCalledTimes(1);
  expect(router.back).toHaveBeenCalledTimes(1);
});

test('the mall bar keeps its colours whatever the caller gives', () => {
  const { container } = render(
    <MallNavBar backgroundColor="red" title="商城" titleColor="red" tone="light" />,
    { wrapper: SafeArea },
  );
  // Red and a light tone were passed in, so these values can only come from the theme.
  expect(getComputedStyle(container.firstElementChild as Element).backgroundColor).toBe(
    'rgb(17, 19, 24)',
  );
  expect(getComputedStyle(screen.getByText('商城')).color).toBe('rgb(246, 247, 249)');
});
