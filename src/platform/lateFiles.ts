/** On phones the whole app is one file. */
export function installLateFiles() {}
