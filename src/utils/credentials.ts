const REG_EMAIL = /^[a-z0-9.!#$%&'"*+/\\=?^_`{|}~-]+@[a-z0-9-]+(\.[a-z0-9-]+)*$/i;

export const isValidEmail = (text: string) => REG_EMAIL.test(text);

/** The two rules of new passwords. Screens show each of them while the password is typed. */
export const checkPassword = (password: string) => ({
  validAlphaNum: /[a-z]/.test(password) && /[0-9]/.test(password),
  validMinLength: password.length >= 6,
});
