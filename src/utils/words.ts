// Every case form of the app cuts a text into words by the same rule: event names, request keys
// and analytics properties only match each other because of it. Import these, never a second cutter.
export { default as camelCase } from 'lodash/camelCase';
export { default as kebabCase } from 'lodash/kebabCase';
export { default as lowerCase } from 'lodash/lowerCase';
export { default as snakeCase } from 'lodash/snakeCase';
export { default as startCase } from 'lodash/startCase';
