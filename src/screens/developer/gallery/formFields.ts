/*
 * Describes a form as plain data: groups of fields that FormGalleryScreen hands one by one to
 * FormGroup, and a separate question field for the sheet that HandPlacedFields opens. Two small
 * builders supply the parts that recur in groups and in question fields. Some entries refer to
 * others by name, as priceLow does to the switch 'free', and the rules in FormGalleryScreen refer
 * to 'name' and 'email', so a rename has to be followed through.
 */
import type { FormFieldConfig } from '@/components/form';

/**
 * The label is also the name, which FormGalleryScreen uses as the React key. Two groups with the
 * same label would therefore clash, and rewording a label changes the group's name too.
 */
const group = (label: string, children: FormFieldConfig[]): FormFieldConfig => ({
  name: label,
  type: 'group',
  label,
  children,
});

/**
 * Options of the field 'shores', whose collapseAfter is 2: with three entries, Ocean is the one
 * past that limit. One entry has an icon, one a description and one neither, so a row of each kind
 * is shown.
 */
const shores = [
  { name: 'lake', label: 'Lake', icon: 'lake' },
  { name: 'river', label: 'River', description: 'Running water within a short walk' },
  { name: 'ocean', label: 'Ocean' },
];

/**
 * The count field's name is also the field's own name, so each question field needs a count to
 * itself. The selector ignores its argument and returns the same object on each call. One that
 * built a new object every time would look like a change to code that compares results by
 * identity.
 */
const getQuestionsField = (countField: string, questions: object): FormFieldConfig => ({
  name: countField,
  type: 'questions',
  label: 'What is there?',
  options: { selector: () => questions },
  countField,
});

/**
 * JavaScript walks integer-like keys in ascending order, however they are written, so a question's
 * number also sets its place: 1, showers, comes before 2, Wi-Fi.
 */
const placeQuestions = getQuestionsField('amenitiesSheetCount', {
  1: { key: 'hasShowers', name: 'Showers', icon: 'showers', question: 'Are there showers?' },
  2: { key: 'hasWifi', name: 'Wi-Fi', icon: 'wifi', question: 'Is there Wi-Fi?' },
});

/** For the sheet: an answer list keeps to itself, so two of them can't ask the same. */
export const sheetQuestions = getQuestionsField('rvSheetCount', {
  1: { key: 'hasWater', name: 'Water', icon: 'waterHookups', question: 'Are there water hookups?' },
  2: { key: 'hasCabins', name: 'Cabins', icon: 'cabin', question: 'Are there cabins?' },
});

/** Fields of every type that a form described as data can hold. */
export const formGroups: FormFieldConfig[] = [
  group('Text', [
    { name: 'name', type: 'string', label: 'Name', placeholder: 'Such as Blue Lake' },
    { name: 'email', type: 'email', label: 'E-mail', placeholder: 'you@example.com' },
    { name: 'phone', type: 'phone', label: 'Phone', placeholder: '5035550100' },
    { name: 'sites', type: 'numeric', label: 'Number of sites', placeholder: '12' },
    { name: 'notes', type: 'text', label: 'Notes', placeholder: 'How do you get there?' },
  ]),
  group('Choices', [
    { name: 'open', type: 'switch', label: 'Open all year' },
    { name: 'visited', type: 'checkbox', label: 'I have been there' },
    {
      name: 'bookable',
      type: 'boxedSelect',
      label: 'Takes bookings',
      description: 'Sites can be booked ahead',
      icon: 'calendar',
    },
    {
      name: 'access',
      type: 'radio',
      label: 'Access',
      showBorder: true,
      value: 'drive',
      options: [
        { value: 'drive', label: 'Drive in' },
        { value: 'walk', label: 'Walk in', description: 'Leave the car at the gate' },
      ],
    },
    {
      name: 'surface',
      type: 'radioSpaceBetween',
      label: 'Ground',
      addedOptions: [{ value: 'any', label: 'Any' }],
      options: [
        { value: 'grass', label: 'Grass' },
        { value: 'gravel', label: 'Gravel' },
      ],
    },
    { name: 'shores', type: 'multiSelect', label: 'Near the', options: shores, collapseAfter: 2 },
    {
      name: 'rules',
      type: 'multiSelectTernary',
      label: 'Must have, or must not',
      options: [
        { name: 'pets', label: 'Pets' },
        { name: 'fires', label: 'Campfires' },
      ],
    },
    {
      name: 'operator',
      type: 'select',
      label: 'Operator',
      options: [
        { name: 'park', label: 'State park' },
        { name: '0', label: 'Nobody' },
      ],
    },
  ]),
  group('Numbers', [
    {
      name: 'guests',
      type: 'stepper',
      label: 'Guests',
      description: 'On one site',
      constraints: { numericality: { greaterThanOrEqualTo: 1, lessThanOrEqualTo: 4 } },
    },
    { name: 'age', type: 'slider', label: 'year', min: 0, max: 65, step: 5, initValue: 20 },
    { name: 'free', type: 'switch', label: 'Free of charge' },
    {
      name: 'priceLow',
      type: 'rangedSlider',
      label: 'From',
      highName: 'priceHigh',
      highLabel: 'To',
      inactiveName: 'free',
      lowOpacityDependsOn: true,
      dependsOn: { free: { exclusion: { within: [true] } } },
      min: 0,
      max: 120,
      step: 1,
      initValue: 8,
      initHighValue: 50,
      prefix: '$',
    },
    {
      name: 'driveTime',
      type: 'driveTime',
      label: 'Drive time',
      options: [
        { value: '', label: '' },
        { value: '1h', label: 'Within 1 hour' },
        { value: '2h', label: 'Within 2 hours' },
        { value: 'any', label: 'Any drive time' },
      ],
    },
  ]),
  group('Dates and questions', [
    {
      name: 'season',
      type: 'dateTimeRange',
      pickerType: 'date',
      startId: 'seasonStart',
      startLabel: 'Opens',
      endId: 'seasonEnd',
      endLabel: 'Closes',
    },
    {
      name: 'hours',
      type: 'dateTimeRange',
      pickerType: 'time',
      startId: 'checkIn',
      startLabel: 'Check-in',
      endId: 'checkOut',
      endLabel: 'Checkout',
    },
    { name: 'hint', type: 'message', description: 'The questions below show one at a time.' },
    placeQuestions,
  ]),
];
