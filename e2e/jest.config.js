module.exports = {
  rootDir: '..',
  roots: ['<rootDir>/e2e'],
  testMatch: ['**/*.e2e.ts'],
  testEnvironment: 'node',
  testTimeout: 60_000,
  setupFilesAfterEnv: ['<rootDir>/e2e/setup.js'],
  // Each test file has a browser that draws maps without a graphics card.
  maxWorkers: 3,
  // Only types and modules: functions that run in the page must keep to the language itself.
  transform: {
    '\\.tsx?$': [
      'babel-jest',
      {
        configFile: false,
        presets: ['@babel/preset-typescript'],
        plugins: ['@babel/plugin-transform-modules-commonjs'],
      },
    ],
  },
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
};
