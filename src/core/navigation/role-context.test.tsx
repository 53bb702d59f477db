/*
 * Checks which role the readers below a provider see: a fixed one, the stored one, or that of the
 * nearest provider. Stored roles are set directly, without telling any component.
 */
import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { setCurrentRole } from '@/core/storage';
import { RoleProvider, useRole } from './role-context';

function ShownRole() {
  return <Text>{useRole()}</Text>;
}

test('without a fixed role the stored one counts, as it was at the first drawing', () => {
  setCurrentRole('pilot');
  const app = (
    <RoleProvider>
      <ShownRole />
    </RoleProvider>
  );
  const { rerender } = render(app);
  expect(screen.queryByText('pilot')).toBeTruthy();

  setCurrentRole('user');
  // A new element is needed here, because React may skip drawing when it gets the identical one
  // again. The provider still keeps 'pilot', as its `initialRole` has not changed.
  rerender(
    <RoleProvider>
      <ShownRole />
    </RoleProvider>,
  );
  expect(screen.queryByText('pilot')).toBeTruthy();
});

test('the nearest provider decides, and without one the reader fails', () => {
  render(
    <RoleProvider initialRole="user">
      <RoleProvider initialRole="pilot">
        <ShownRole />
      </RoleProvider>
    </RoleProvider>,
  );
  expect(screen.queryByText('pilot')).toBeTruthy();

  // React also reports an error thrown while drawing to the console, which would only clutter the
  // output.
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => render(<ShownRole />)).toThrow('useRole must be used within RoleProvider');
});
