// Written by `npm run generate` from the artwork; change that instead.

module.exports = {
  // Each icon is a getter so that its drawing is loaded when the icon is first read, not when this
  // index is imported: reading RedXIcon runs only that drawing's module. Later reads get the same
  // component, because require caches modules. The paths are written out in full since a bundler
  // has to find them without running the code.
  get ArrowChevronUpIcon() {
    return require('./icons/drawings/ArrowChevronUpIcon.generated').default;
  },
  get ArrowChevronDownIcon() {
    return require('./icons/drawings/ArrowChevronDownIcon.generated').default;
  },
  get RedXIcon() {
    return require('./icons/drawings/RedXIcon.generated').default;
  },
  get CheckboxIconCheckmark() {
    return require('./icons/drawings/CheckboxIconCheckmark.generated').default;
  },
  get TimelineEllipsisIcon() {
    return require('./icons/drawings/TimelineEllipsisIcon.generated').default;
  },
  get RadioIconSelectedEnabledImage() {
    return require('./icons/drawings/RadioIconSelectedEnabledImage.generated').default;
  },
  get RadioIconUnselectedEnabledImage() {
    return require('./icons/drawings/RadioIconUnselectedEnabledImage.generated').default;
  },
  get RadioIconSelectedDisabledImage() {
    return require('./icons/drawings/RadioIconSelectedDisabledImage.generated').default;
  },
  get RadioIconUnselectedDisabledImage() {
    return require('./icons/drawings/RadioIconUnselectedDisabledImage.generated').default;
  },
  get OrvaLogoImage() {
    return require('./icons/drawings/OrvaLogoImage.generated').default;
  },
};
// Marks the object as an ES module, so that Babel's import helpers use it as it is and do not wrap
// or copy it. defineProperty leaves the flag non-enumerable, so listing the keys gives icon names
// only.
Object.defineProperty(module.exports, '__esModule', { value: true });
