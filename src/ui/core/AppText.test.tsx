import { render, screen } from '@testing-library/react-native';

import { AppText } from './AppText';

test('draws at its own size and in the font of the app, whatever the device and the style say', () => {
  render(
    <>
      <AppText style={{ fontSize: 17, fontFamily: 'Courier', marginBottom: 8 }}>Clover</AppText>
      <AppText adjustSpacing fontType="Roboto-Black" style={{ marginBottom: 8 }}>
        Thistle
      </AppText>
    </>,
  );
  expect(screen.getByText('Clover').props.allowFontScaling).toBe(false);
  expect(screen.getByText('Clover')).toHaveStyle({
    fontSize: 17,
    fontFamily: 'HelveticaLTStd-Roman',
    marginBottom: 0,
  });
  expect(screen.getByText('Thistle')).toHaveStyle({ fontFamily: 'Roboto-Black', marginBottom: -6 });
});
