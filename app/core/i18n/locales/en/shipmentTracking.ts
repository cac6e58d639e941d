/*
 * Supplies the English wording for following parcels: an introduction, the list with its filters
 * and menu, the details view, and the form for adding a package by hand. The form text branches on
 * whether the package belongs to an existing order: one path picks an order, the other asks for
 * shipping details. Failures are worded per operation, so loading the list, its details or its
 * events, and creating, updating or deleting a shipment, can each tell the user what did not work.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Use empty when there are no shipments at all and emptyFilter when a filter hides them, since
 * only the second suggests trying another filter. In deliveryStatus, all stands for every status
 * rather than one parcel's state, and the labels are display text, not the codes: exception is
 * shown as "Failed" and informationReceived as "Info Received". Compare statuses by key, because
 * labels change with the language. estimatedDelivery is a lower-case fragment meant to sit beside
 * a date. With courier set to Swift, courierInformation reads "Swift courier information".
 */
export const shipmentTracking: LocaleTable = {
  title: 'Track packages',
  empty: 'No shipments found',
  emptyFilter: 'No shipments found, try a different filter.',
  menu: {
    preferences: 'Preferences',
    togglePush: 'Toggle push notifications',
    toggleEmail: 'Toggle email notifications',
    delete: 'Delete shipment',
    errorUpdatePush:
      'There was an error updating shipment push preferences. Please try again later.',
    errorUpdateEmail:
      'There was an error updating shipment email preferences. Please try again later.',
    errorDelete: 'There was an error deleting your shipment. Please try again later.',
  },
  intro: {
    title: 'Track packages',
    body: 'Starting today, {{appName}} will automatically track the shipping of your {{appName}} orders as well as packages from participating retailers.',
    button: "Let's go",
  },
  misc: {
    estimatedDelivery: 'est. delivery',
    unknown: 'Unknown',
  },
  details: {
    title: 'Tracking details',
    showMore: 'Show more',
    noHistory: 'No history available, it may take a few minutes to retrieve your package data.',
    noLocation: 'No location available yet, check back later.',
    courierInformation: '{{courier}} courier information',
    errorFetch: 'There was an error fetching your shipments. Please try again later.',
    errorFetchDetails: 'There was an error fetching your shipment details. Please try again later.',
    errorFetchEvents: 'There was an error fetching your shipment events. Please try again later.',
  },
  form: {
    title: 'Track new package',
    subtitle: 'Track a package',
    orderPrompt: 'Is it an existing {{appName}} order?',
    noEligibleOrders: 'No eligible orders found for tracking',
    selectPrompt: 'Select order from below',
    shippingPrompt: 'Shipping details',
    trackingNumberPrompt: 'Enter your tracking number',
    merchantNamePrompt: 'Enter merchant name',
    errorCreateShipment: 'There was an error creating your shipment. Please try again later.',
    edit: 'Edit',
    submit: 'Done',
    yes: 'Yes',
    no: 'No',
    ordered: 'Ordered {{date}}',
  },
  deliveryStatus: {
    all: 'All',
    delivered: 'Delivered',
    inTransit: 'In Transit',
    outForDelivery: 'Out for Delivery',
    informationReceived: 'Info Received',
    pending: 'Pending',
    unknown: 'Unknown',
    exception: 'Failed',
    expired: 'Expired',
  },
};
