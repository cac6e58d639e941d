import type { LocaleTable } from '../LocaleTable';

export const lumoraCard: LocaleTable = {
  howItWorks: {
    what: {
      title: '¿Qué es la tarjeta {{appName}}?',
      p1: 'Es una tarjeta digital que va en la wallet de tu móvil. Es de {{appName}}, no tuya: cada vez que la usas, nosotros pagamos tu compra a la tienda.',
      p2: 'Después, tú pagas a {{appName}} en 3 {{repayment}}s lo que compras con la tarjeta {{appName}}, siempre sin intereses.',
    },
    backTitle: 'En tienda',
    title: 'Cómo funciona',
    helpCenter: 'Centro de ayuda',
    body: 'Compra en tienda con el móvil y paga en 3 plazos, siempre sin intereses.',
    legacy: {
      body: 'Antes de pagar, <b>abre la app de {{appName}}</b> para activar la tarjeta y luego acerca el móvil al lector.',
    },
    'body-active-member':
      'Paga en tienda acercando el móvil y hazlo en 3 plazos, siempre sin intereses.',
    'body-no-card':
      'Con la <b>tarjeta {{appName}}</b> digital puedes llevarte hoy tu compra y pagarla en 3 plazos. Se configura en un momento, sin comisiones de tarjeta ni consultas de crédito.',
    setupNowBtn: 'Configurar ahora',
    where: {
      title: '¿Dónde puedo comprar en tienda?',
      p1: 'Puedes usar la tarjeta {{appName}} en las tiendas participantes, como estas:',
      p2: 'Para encontrar tiendas cerca de ti, ve a la pestaña <b>En tienda</b> de la app de {{appName}}.',
      'title-active-member': '¿Dónde puedo usar la tarjeta?',
      'p1-active-member':
        'Puedes usar tu tarjeta en casi todas las tiendas que aceptan la wallet de tu móvil. Elige la tarjeta en la wallet y acerca el móvil al lector.',
      'p2-active-member': '{{appName}} no está disponible en algunas tiendas y productos.',
    },
    'how-much': {
      title: '¿Cuánto puedo gastar?',
      p1: 'En la pestaña “En tienda” verás lo que tienes disponible para gastar. Es una estimación y puede cambiar según tus pedidos y pagos.',
      p2: 'Depende de varios factores, como tu historial de pagos a tiempo.',
      p3: '• Si has hecho tus pagos a tiempo\n• Cuánto tiempo llevas usando {{appName}}',
      p4: 'Para saber más, consulta ',
      p4Link: 'nuestro artículo de ayuda.',
    },
    usage: {
      title: '¿Cómo uso la tarjeta {{appName}}?',
      p1: 'En una tienda participante, <b>compra como siempre</b>. Dividirás el total en 3 {{repayment}}s.',
      p2: 'Abre la wallet de tu móvil y <b>elige la tarjeta</b>. Cargaremos cada {{repayment}} en tu forma de pago vinculada.',
      legacy: {
        p2: 'En la app, <b>activa la tarjeta {{appName}}</b>. Antes de pagar verás la fecha de cada {{repayment}}.',
      },
      p3: '<b>Acerca el móvil</b> al lector de tarjetas. ¡Es fácil, seguro y sin contacto!',
      'p1-active-member': 'En caja, abre la wallet de tu móvil y elige la tarjeta.',
      'p2-active-member':
        'Acerca el móvil al lector de tarjetas. ¡Es fácil, seguro y sin contacto!',
    },
    'set-pin': {
      title: '¿Necesito un PIN?',
      p1: 'En compras grandes y reembolsos, algunas tiendas te pedirán un PIN después de acercar el móvil.',
      p2: 'Puedes crear o cambiar tu PIN cuando quieras.',
      p3: 'La tarjeta {{appName}} es de {{appName}}, así que su PIN solo sirve para autorizar compras que pagas en 3 {{repayment}}s.',
      button: 'Crear o cambiar el PIN',
    },
    returns: {
      title: '¿Cómo devuelvo un pedido?',
      p1: 'Lleva los artículos y el recibo a la tienda y pide el reembolso en la tarjeta con la que pagaste.',
      p2: 'Después, abre la app e inicia la devolución.',
      p3: 'Cuando te avisen en la tienda, <b>acerca el móvil</b> al lector de tarjetas para recibir el reembolso.',
      button: 'Hacer una devolución',
    },
    disputes: {
      title: '¿Cómo reclamo una operación?',
      p1: "Si ves en tu tarjeta {{appName}} {{membershipName}} una operación que no reconoces, <a href='#'>contacta con nosotros</a> lo antes posible.",
      p2: "También puedes llamar al teléfono de reclamaciones de la tarjeta {{appName}} {{membershipName}}: <a href='#'>{{phoneNumber}}</a>.",
    },
  },
  setPin: {
    title: 'Crear el PIN de la tarjeta',
  },
  agreement: {
    title: 'Contrato de compra',
  },
};
