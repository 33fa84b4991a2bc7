export const formMessages = {
  nameRequired: 'Nama harus diisi.',
  emailRequired: 'Email harus diisi.',
  emailValid: 'Email tidak valid',
};
