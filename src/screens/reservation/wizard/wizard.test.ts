import { buildStepValidations } from './buildStepValidations';
import { getWizardMove } from './getWizardMove';

const toSteps = (names: string) => names.split(' ').map((name) => ({ name }));

test.each([
  ['dates are saved, and the site is asked for', 0, 'datesAndSiteType', 'datesAndSiteType', 'advance'],
  ['the later steps arrive', 0, 'datesAndSiteType', 'datesAndSiteType guests checkout', 'advance'],
  ['there is a next step', 1, 'a b c', 'a b c', 'advance'],
  ['the last step is saved', 2, 'a b c', 'a b c', 'submit'],
  ['the last step brings another one', 1, 'a b', 'a b c', 'advance'],
  ['the list has become shorter', 2, 'a b c', 'a b', 'advance'],
  ['the only step is saved', 0, 'a', 'a', 'submit'],
])('when %s', (_, stepIndex, steps, newSteps, move) => {
  expect(getWizardMove(stepIndex, toSteps(steps), toSteps(newSteps))).toBe(move);
});

test('each step has the rules of its fields, not those of its groups', () => {
  const needed = { presence: true };
  const leaf = (name: string, constraints?: object) => ({ name, type: 'string', constraints });
  const inner = { name: 'inner', type: 'group', constraints: needed, children: [leaf('b', needed)] };
  const steps = [
    { name: 'one', type: 'group', children: [leaf('a', needed), inner, leaf('c')] },
    { name: 'two', type: 'group', children: [{ ...leaf('d', needed), children: [] }] },
  ];
  expect(buildStepValidations(steps)).toEqual([{ a: needed, b: needed }, {}]);
});
