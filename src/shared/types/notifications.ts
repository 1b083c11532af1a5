/** Date-times are local, as "2020-05-08T20:24:27.417". */
export type InboxNotification = {
  readonly id: number;
  readonly notificationDetail: NotificationDetail;
  readonly approved: boolean;
  readonly dateApproved: string;
  readonly pushNotificationSent: boolean;
  readonly pushNotificationSentDate: string | null;
  readonly pushNotificationReceived: boolean;
  readonly pushNotificationReceivedDate: string | null;
  readonly pushNotificationOpened: boolean;
  readonly pushNotificationOpenedDate: string | null;
  readonly pushNotificationRead: boolean;
  readonly pushNotificationReadDate: string | null;
};

export type NotificationDetail = {
  readonly id: number;
  readonly title: string;
  readonly body: string;
  readonly type: string;
  /** JSON text of a `MoneyRequest` when the type is "quickRequest". */
  readonly data: string | null;
  readonly createdBy: string;
  readonly lastUpdatedBy: string;
  readonly dateCreated: string;
  readonly dateLastUpdated: string;
};

/** Another customer asks for money. */
export type MoneyRequest = {
  readonly amount: string;
  readonly remark: string;
  readonly senderAccountNumber: string;
  readonly senderFirstName: string;
  readonly senderLastName: string;
};

export type DeviceRegistrationStatus = {
  readonly isDeviceRegistered: boolean;
  readonly isDeviceRegisteredToCrmId: boolean;
};

/** Without `active` the customer hasn't chosen yet. */
export type PushSubscription = { readonly active?: boolean | undefined };

export type DeviceRegistration = {
  readonly deviceModel: string;
  readonly deviceOs: string;
  readonly deviceName: string;
  readonly firebaseRegistrationToken: string;
  readonly hardwareId: string;
};

export type RegisteredDevice = DeviceRegistration & {
  readonly crmId: string;
  /** "true" or "false". */
  readonly deviceRegistered: string;
  /** As a flag, or as the text of one. */
  readonly notificationEnabled: string | boolean;
};
