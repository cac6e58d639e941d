import type { HelpTexts } from './catalogue';

export const es: HelpTexts = {
  sections: {
    start: 'Primeros pasos',
    payments: 'Pagos',
    orders: 'Gestionar tus pedidos',
    returns: 'Devoluciones y reembolsos',
    identity: 'Verificación de identidad',
    account: 'Tu cuenta',
  },
  articles: {
    howItWorks: [
      '¿Cómo funciona {brand}?',
      '{brand} divide una compra en <b>{parts} pagos iguales</b>, uno cada dos semanas. La tienda envía tu pedido enseguida.',
      [
        'Busca una tienda en la app.',
        'Elige {brand} al pagar.',
        'Revisa el calendario y confirma.',
      ],
      'Te avisamos antes de cada pago y lo cargamos en tu forma de pago preferida.',
    ],
    inStore: [
      '¿Cómo pago en una tienda física?',
      'Donde la tarjeta {brand} esté disponible, basta con añadirla una vez a la wallet del móvil.',
      ['Comprueba cuánto puedes gastar.', 'Toca el botón de pago.', 'Acerca el móvil al lector.'],
      'El primer pago se cobra en caja.',
    ],
    singleUseCard: [
      '¿Qué es una tarjeta de un solo uso?',
      'En las tiendas exclusivas de la app creamos una tarjeta para una sola compra y la rellenamos por ti.',
      'Elige un importe que cubra también impuestos y envío. Solo devuelves lo que cobre la tienda, y una tarjeta sin usar no cuesta nada.',
    ],
    membershipCard: [
      '¿Dónde puedo usar la tarjeta Crest?',
      'En Estados Unidos y Australia, los miembros pagan con la tarjeta Crest en <b>casi todas las tiendas</b> que aceptan la wallet del móvil.',
      'No sirve en el extranjero, en cajeros automáticos ni para comprar tarjetas regalo o giros postales.',
    ],
    payEarly: [
      '¿Puedo pagar por adelantado?',
      'Sí, cuando quieras y sin comisiones.',
      [
        'Abre el pedido.',
        'Toca el botón de pago.',
        'Elige el próximo pago, todo lo pendiente u otro importe.',
      ],
    ],
    missedPayment: [
      '¿Qué pasa si no hago un pago?',
      'Te avisamos al momento y pausamos las compras nuevas hasta que pagues. Puede añadirse un recargo por retraso, según tu contrato.',
      'Si te cuesta pagar, escríbenos: buscaremos juntos una solución.',
    ],
    changeCard: [
      '¿Cómo cambio la tarjeta con la que pago?',
      [
        'Abre los ajustes y después tus formas de pago.',
        'Añade la tarjeta nueva.',
        'Márcala como preferida.',
      ],
      'Para un solo pedido, ábrelo y toca su forma de pago.',
    ],
    movePayment: [
      '¿Puedo aplazar un pago?',
      'En la mayoría de los pedidos puedes aplazar un próximo pago. Abre el menú del pedido y elige otra fecha.',
      'Un pago atrasado no se puede aplazar.',
    ],
    notDelivered: [
      'Mi pedido no ha llegado',
      'La tienda es quien envía el pedido: pregúntale primero, porque puede localizar el paquete.',
      'Si no se resuelve, abre el pedido e informa de un problema. Las fotos y tus mensajes con la tienda nos ayudan a decidir antes.',
    ],
    makeReturn: [
      '¿Cómo hago una devolución?',
      'Las devoluciones siguen las condiciones de la tienda.',
      [
        'Acuerda la devolución con la tienda.',
        'Abre el pedido y avísanos de la devolución.',
        'Aplazamos tu próximo pago dos semanas.',
      ],
      'Guarda el recibo o el número de seguimiento hasta que veas el reembolso.',
    ],
    refundTime: [
      '¿Cuándo recibiré mi reembolso?',
      'En cuanto la tienda nos avisa, descontamos el reembolso de tus pagos pendientes, empezando por el último.',
      'Lo que hayas pagado de más vuelve a tu tarjeta en un plazo de <b>diez días hábiles</b>.',
    ],
    whyVerify: [
      '¿Por qué verificáis mi identidad?',
      'La ley nos exige conocer a nuestros clientes, y así nadie puede comprar en tu nombre.',
      'Suelen bastar tu nombre, fecha de nacimiento y dirección. Si no, te pedimos un documento.',
    ],
    checkFailed: [
      'No se ha podido verificar mi identidad',
      'Casi siempre es por una pequeña diferencia. Antes de volver a intentarlo:',
      [
        'Escribe tu nombre tal como figura en el documento.',
        'Comprueba que el documento no haya caducado.',
        'Si acabas de mudarte, prueba con tu dirección anterior.',
      ],
      '¿Sigue sin funcionar? Escríbenos, sin incluir números de documentos.',
    ],
    limit: [
      '¿Cómo se decide mi límite de gasto?',
      'Todo el mundo empieza con un límite moderado. Puede subir si pagas a tiempo y bajar tras un retraso.',
      'Lo que puedes gastar es tu límite menos lo que aún debes. Es una estimación: cada compra se aprueba por separado.',
    ],
    changeDetails: [
      '¿Cómo cambio mi correo o mi número de móvil?',
      'Abre los ajustes, después tu perfil, y toca el dato que quieras cambiar. Te enviamos códigos para asegurarnos de que eres tú.',
      'Nunca pedimos códigos ni contraseñas por teléfono o por mensaje.',
    ],
  },
  statuses: { new: 'nuevo', open: 'abierto', pending: 'pendiente', solved: 'resuelto' },
  thanks: 'Ya funciona, ¡gracias!',
  conversations: {
    refund: [
      'Velvet Row dice que ha reembolsado parte de mi pedido. ¿Cuándo lo veré?',
      'Buenas noticias: el reembolso ha llegado y tu último pago es más bajo.',
    ],
    mobile: [
      'He cambiado de número y ya no recibo vuestros códigos.',
      'Gracias por confirmar tus datos. Tu número ya está actualizado.',
    ],
    return: [
      'Voy a devolver este pedido. ¿Tengo que hacer el próximo pago?',
      'Todavía no: lo hemos aplazado dos semanas, para que la tienda tramite antes tu devolución.',
    ],
  },
};
