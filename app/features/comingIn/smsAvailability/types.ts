export interface SMSStatusAnswer {
  smsEnabled: boolean;
}
