import { getWizardHeader } from './getWizardHeader';

const ways = { goBack: jest.fn(), exit: jest.fn(), askToLeave: jest.fn() };

const press = (handler: unknown) => {
  const name = Object.entries(ways).find(([, way]) => way === handler)?.[0];
  return name ?? 'nothing';
};

test.each([
  ['ChooseLocationType', false, undefined, 'Add New Location', 'exit', 'exit'],
  // The mode of an earlier step is still in the route.
  ['ChooseLocationType', false, 'dump', 'Add New Location', 'exit', 'exit'],
  ['ReporterType', false, 'rv_park', 'Add RV Park', 'goBack', 'askToLeave'],
  ['Success', false, 'water', 'Add Water Station', 'goBack', 'askToLeave'],
  ['UnsavedChanges', false, 'public', 'Add Public Camping', 'goBack', undefined],
  ['AddDetails', false, undefined, undefined, undefined, 'exit'],
  ['SuggestAnEdit', true, 'public', 'Edit Location', 'goBack', 'exit'],
  ['Edit', true, 'public', 'Edit Location', 'goBack', 'askToLeave'],
  ['SelectLocation', true, 'public', 'Edit Location', undefined, 'exit'],
  ['Success', true, 'public', 'Edit Location', undefined, 'exit'],
  ['UnsavedChanges', true, 'public', 'Edit Location', undefined, undefined],
] as const)('%s, editing %s, mode %s', (focusedScreen, isEditMode, mode, title, back, close) => {
  const header = getWizardHeader({ focusedScreen, isEditMode, mode }, ways);
  expect(header.title).toBe(title);
  expect(header.leftBack ? press(header.onLeftPress) : undefined).toBe(back);
  expect(header.rightClose ? press(header.onRightPress) : undefined).toBe(close);
});
