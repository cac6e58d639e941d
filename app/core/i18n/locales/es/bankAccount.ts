import type { LocaleTable } from '../LocaleTable';

export const bankAccount: LocaleTable = {
  tryMe: '¡Pruébame!',
  addBank: {
    header: 'Añade una cuenta corriente',
    subheader: 'Antes de vincular tu cuenta corriente, ten en cuenta esto:',
    'header-alt': 'Añade una cuenta bancaria',
    'subheader-alt': 'Antes de vincular tu cuenta bancaria, ten en cuenta esto:',
    notes: {
      'note-1': '<b>Solo se pueden vincular</b> cuentas corrientes',
      'note-1-alt': 'Solo se pueden vincular <b>cuentas corrientes</b>',
      'note-2':
        'Necesitas tener guardada una <b>tarjeta de débito o crédito</b> que no caduque en los próximos 2\u00a0meses',
      'note-2-alt':
        'Necesitas tener guardada una <b>tarjeta de débito o crédito</b> que no caduque en los próximos 2\u00a0meses',
      'note-3':
        'Las cuentas corrientes <b>no sirven para pagar en tienda</b>: allí usaremos tu tarjeta guardada',
      'note-3-alt':
        'Las cuentas bancarias <b>no sirven para pagar en tienda</b>: allí usaremos tu tarjeta guardada',
      'note-4':
        'Puedes elegir tu cuenta corriente al comprar o usarla para pagar los pedidos que ya tienes',
      'note-4-alt':
        'Puedes elegir tu cuenta bancaria al comprar o usarla para pagar los pedidos que ya tienes',
      'note-5': {
        one: 'Tu cuenta corriente debe estar en esta moneda: {{currencies}}',
        other: 'Tu cuenta corriente debe estar en una de estas monedas: {{currencies}}',
      },
      'note-5-alt': {
        one: 'Tu cuenta bancaria debe estar en esta moneda: {{currencies}}',
        other: 'Tu cuenta bancaria debe estar en una de estas monedas: {{currencies}}',
      },
    },
    copy: 'Verificaremos tu cuenta al vincularla. Los pagos pueden tardar entre 2 y 5\u00a0días en procesarse.',
    disclaimer: {
      'copy-1': 'Al continuar, aceptas la ',
      'link-1': 'Autorización de pago de {{appName}}',
      'copy-2': ' y la ',
      'link-2': 'Política de privacidad',
      'copy-3': '.',
    },
    cta: 'Continuar',
  },
  bankDetails: {
    header: 'Cuenta corriente guardada',
    preferredPaymentText:
      'Esta es tu forma de pago preferida. Aparecerá ya elegida cuando compres con {{appName}}.',
    action: {
      setPreferred: 'Usar como preferida',
      removePayment: 'Eliminar esta forma de pago',
      relink: 'Volver a vincular esta cuenta corriente',
    },
  },
  accountSelect: {
    header: 'Elige tu cuenta corriente',
    'header-alt': 'Elige tu cuenta bancaria',
    accountMask: '••••••••••',
    invalidAccounts: {
      one: '{{count}}\u00a0cuenta no se puede vincular',
      other: '{{count}}\u00a0cuentas no se pueden vincular',
    },
    linkedSelfAccounts: 'Esta cuenta corriente ya está vinculada a tu cuenta de {{appName}}',
    'linkedSelfAccounts-alt': 'Esta cuenta bancaria ya está vinculada a tu cuenta de {{appName}}',
    linkedOtherAccounts:
      'Esta cuenta corriente ya está vinculada a otras 2\u00a0cuentas de {{appName}}',
    'linkedOtherAccounts-alt':
      'Esta cuenta bancaria ya está vinculada a otras 2\u00a0cuentas de {{appName}}',
    'cta-alt': 'Vincular cuenta bancaria',
    cta: 'Vincular cuenta corriente',
  },
  bankAccountListItem: {
    bankAccountDelete: 'Eliminar',
    bankAccountInteraction: {
      preferred: 'Preferida ',
    },
    disclaimer: {
      'copy-1':
        'Al elegir la cuenta corriente que termina en {{bankAccountEnding}}, aceptas y consientes la ',
      'link-1': 'Autorización de pago de {{appName}}.',
    },
  },
  success: {
    payment: {
      pending: {
        header: 'Tu pago de {{amount}} está en curso',
        duration:
          'Puede tardar <b>hasta 5\u00a0días laborables</b> en procesarse. Hasta entonces, ten saldo suficiente en la cuenta.',
        info: 'Actualizaremos tu total por pagar y lo que tienes <b>disponible para gastar</b> cuando el pago se haya completado.',
        cta: 'Cerrar',
      },
    },
    accountSelect: {
      header: '¡Cuenta vinculada!',
      number: '•••• {{accountNumber}}',
      note: {
        heading: 'Ten en cuenta',
        description:
          'Los pagos desde una cuenta vinculada tardan más en procesarse. Asegúrate de tener saldo suficiente para cubrirlos durante <b>hasta cinco días laborables</b>.',
        'description-alt':
          'Los pagos desde una cuenta vinculada tardan más en procesarse. Asegúrate de tener saldo suficiente para cubrirlos durante hasta cinco días laborables.',
        duration: ' cinco días laborables',
      },
      promptPreferred: '¿Quieres que sea tu forma de pago preferida?',
      yes: 'Sí, usar como preferida',
      no: 'No, gracias',
      cta: 'Cerrar',
    },
  },
  reLinkBankAccount: {
    headline: 'Vuelve a vincular tu cuenta corriente',
    content:
      'Para volver a usar con {{appName}} tu cuenta de {{bank}} ••••\u00a0{{accountNumber}}, tienes que vincularla otra vez a través de Plaid.',
    disclaimer: {
      'copy-1': 'Al continuar, aceptas la ',
      'link-1': 'Autorización de pago de {{appName}}',
      'copy-2': '.',
    },
    cta: 'Volver a vincular',
    successToast: 'Has vuelto a vincular {{paymentMethod}}',
    failureToast:
      'Lo sentimos, no hemos podido volver a vincular tu cuenta. Inténtalo de nuevo más tarde.',
  },
  error: {
    unlinked: {
      header:
        'No conseguimos conectar con tu cuenta corriente. Ve a “Formas de pago” para volver a vincularla.',
      cta: 'Volver a vincular cuenta corriente',
      footer: 'Tienes que volver a vincular esta cuenta corriente.',
    },
    eligibility: {
      header: 'Lo sentimos, ahora mismo no puedes vincular una cuenta corriente',
      subheader:
        'Comprueba si tu tarjeta guardada caduca en los próximos 2\u00a0meses. Si es así, añade otra e inténtalo de nuevo.',
      steps: {
        header: '¿Tu tarjeta ya está al día?',
        'step-1':
          'Puede que tu cuenta de {{appName}} aún no cumpla los requisitos para vincular una cuenta corriente.',
      },
      'cta-1': 'Añadir tarjeta de débito o crédito',
    },
    addBank: {
      header: 'Lo sentimos, no hemos podido vincular tu cuenta',
      subheader: 'No conseguimos conectar con tu banco. Inténtalo de nuevo más tarde.',
      'cta-1': 'Cerrar',
    },
    accountSelect: {
      generic: {
        header: 'Lo sentimos, no hemos podido vincular tu cuenta',
        subheader: 'Algo ha salido mal. Inténtalo de nuevo o vincula tu banco más tarde.',
      },
      noAccounts: {
        header: 'No hay cuentas que se puedan vincular',
        subheader:
          'No hemos encontrado en este banco ninguna cuenta corriente que se pueda vincular.',
        'copy-1': 'Prueba con otro banco o añade otra forma de pago.',
      },
      'cta-1': 'Inténtalo de nuevo',
      'cta-2': 'Vincular más tarde',
    },
  },
};
