/** A page can't read the address of its device. */
export const getIpAddress = async (): Promise<string> => '';
