import { getFadeDistance, getHeaderFades } from './headerFade';

test.each([
  ['nothing measured', { subHeader: 0, title: 0 }, 0],
  ['only a title', { subHeader: 0, title: 60 }, 60],
  ['a tall picture', { subHeader: 300, title: 40 }, 200],
  ['a picture as tall as the header', { subHeader: 100, title: 0 }, 0],
  ['a picture lower than the header', { subHeader: 60, title: 0 }, 60],
])('%s: opaque after %o', (_, measures, distance) => {
  expect(getFadeDistance({ ...measures, header: 100 })).toBe(distance);
});

test('over a picture everything appears while it scrolls away, the title last', () => {
  const fades = getHeaderFades({ subHeader: 300, title: 40, header: 100 }, true);
  expect(fades).toMatchObject({
    underlay: { from: 0, to: 1, end: 200 },
    underlayMove: { to: -300, end: 300 },
    background: { from: 0, start: 199, end: 200 },
    title: { from: 0, start: 239, end: 240 },
    backdrop: { from: 1, to: 0 },
    rightItem: { from: 0, to: 1, end: 200 },
  });
});

test('a header without measures is opaque from the start', () => {
  const fades = getHeaderFades({ subHeader: 0, title: 0, header: 100 }, false);
  for (const layer of [fades.background, fades.title, fades.solidIcon, fades.rightItem])
    expect(layer).toMatchObject({ from: 1, to: 1 });
  expect(fades.backdrop).toMatchObject({ from: 0, to: 0 });
});
