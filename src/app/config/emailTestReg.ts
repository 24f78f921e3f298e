export const emailTestReg =
  /^[A-Za-z0-9!#$%&'*+,\-./=?_{|}~`]+@[A-Za-z0-9-]+(\.[A-Za-z0-9-]+)*\.[A-Za-z0-9]{2,6}$/;
