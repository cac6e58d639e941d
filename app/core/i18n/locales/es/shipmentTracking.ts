import type { LocaleTable } from '../LocaleTable';

export const shipmentTracking: LocaleTable = {
  title: 'Seguir mis paquetes',
  empty: 'No hay envíos',
  emptyFilter: 'No hay envíos, prueba con otro filtro.',
  menu: {
    preferences: 'Preferencias',
    togglePush: 'Activar o desactivar notificaciones push',
    toggleEmail: 'Activar o desactivar avisos por correo',
    delete: 'Eliminar envío',
    errorUpdatePush:
      'Ha habido un error al cambiar las notificaciones push del envío. Inténtalo de nuevo más tarde.',
    errorUpdateEmail:
      'Ha habido un error al cambiar los avisos por correo del envío. Inténtalo de nuevo más tarde.',
    errorDelete: 'Ha habido un error al eliminar tu envío. Inténtalo de nuevo más tarde.',
  },
  intro: {
    title: 'Sigue tus paquetes',
    body: 'Desde hoy, {{appName}} sigue automáticamente el envío de tus pedidos con {{appName}} y también los paquetes de los minoristas participantes.',
    button: 'Empezar',
  },
  misc: {
    estimatedDelivery: 'entrega estimada',
    unknown: 'Desconocido',
  },
  details: {
    title: 'Detalles del seguimiento',
    showMore: 'Ver más',
    noHistory:
      'Aún no hay historial. Los datos de tu paquete pueden tardar unos minutos en aparecer.',
    noLocation: 'Aún no hay ubicación, vuelve a mirarlo más tarde.',
    courierInformation: 'Información de {{courier}}',
    errorFetch: 'Ha habido un error al cargar tus envíos. Inténtalo de nuevo más tarde.',
    errorFetchDetails:
      'Ha habido un error al cargar los detalles de tu envío. Inténtalo de nuevo más tarde.',
    errorFetchEvents:
      'Ha habido un error al cargar los movimientos de tu envío. Inténtalo de nuevo más tarde.',
  },
  form: {
    title: 'Seguir otro paquete',
    subtitle: 'Sigue un paquete',
    orderPrompt: '¿Es de un pedido que ya tienes en {{appName}}?',
    noEligibleOrders: 'No hay pedidos que se puedan seguir',
    selectPrompt: 'Elige el pedido aquí abajo',
    shippingPrompt: 'Datos del envío',
    trackingNumberPrompt: 'Introduce el número de seguimiento',
    merchantNamePrompt: 'Introduce el nombre de la tienda',
    errorCreateShipment: 'Ha habido un error al crear tu envío. Inténtalo de nuevo más tarde.',
    edit: 'Editar',
    submit: 'Listo',
    yes: 'Sí',
    no: 'No',
    ordered: 'Pedido: {{date}}',
  },
  deliveryStatus: {
    all: 'Todos',
    delivered: 'Entregado',
    inTransit: 'En camino',
    outForDelivery: 'En reparto',
    informationReceived: 'Datos recibidos',
    pending: 'Pendiente',
    unknown: 'Desconocido',
    exception: 'Entrega fallida',
    expired: 'Caducado',
  },
};
