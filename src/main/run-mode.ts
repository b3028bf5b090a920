/** Tests may name any file. Nobody else may: `onAppReady` refuses this mode in an application that a user started. */
export const isTestRun = (): boolean => process.env.QUORVAN_RUN_MODE === 'test';
