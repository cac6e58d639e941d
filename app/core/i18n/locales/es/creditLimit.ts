import type { LocaleTable } from '../LocaleTable';

export const creditLimit: LocaleTable = {
  disclaimer: {
    payin4Title: 'Pago en 3 plazos disponible para gastar',
    title: 'Disponible para gastar',
    amount: 'ahora',
    text: 'Es una estimación de lo que puedes gastar con tu cuenta de {{appName}}. No está garantizado y algunos minoristas pueden poner sus propios límites.',
    payin4Text:
      'Es una estimación de lo que puedes gastar en pedidos en 3 plazos con {{appName}}. No está garantizado y algunos minoristas pueden poner sus propios límites.',
    helpCenter: 'Centro de ayuda',
    howReasonsTitle: '¿Cómo se calcula este importe?',
    howReasonDescription:
      'Para calcular lo que tienes disponible para gastar tenemos en cuenta varios factores:',
    payin4HowReasonDescription:
      'Para calcular lo que tienes disponible para gastar en 3 plazos tenemos en cuenta varios factores:',
    howReason1: 'Si has hecho tus pagos a tiempo',
    howReason2: 'Cuánto tiempo llevas usando {{appName}}',
    howReasonHelp: 'Para saber más, consulta ',
    howReasonLink: 'nuestro artículo de ayuda.',
    installmentAgreementButton: 'Ver contrato: {{repayment}}s',
    'title-US': 'Importe preaprobado',
    'text-US':
      'Es una estimación del importe que tienes preaprobado para gastar. No está garantizado y algunos minoristas pueden poner sus propios límites.',
    'text-new-US':
      'Es el importe que tienes preaprobado para gastar ahora mismo, incluida la propina que añadas a tu compra.',
    'text2-US':
      'Cada compra se revisa por separado, así que tu importe preaprobado puede cambiar de una compra a otra.',
    'howReasonDescription-US':
      'Para calcular tu importe preaprobado tenemos en cuenta varios factores:',
  },
};
