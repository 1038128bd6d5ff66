let isOn = false;

/** Shows the device's identifiers outside test builds too, until the app ends. */
export const turnOnDebugMode = () => {
  isOn = true;
};

export const isDebugMode = () => isOn;
