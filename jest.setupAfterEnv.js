const { configure } = require('@testing-library/react');

// Code that loads on demand is compiled when a test first asks for it.
configure({ asyncUtilTimeout: 10_000 });
