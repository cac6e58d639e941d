/** Shared by the shops and the portal, which set `--ink`. */
export const FORM_STYLE = `
*{box-sizing:border-box}[hidden]{display:none!important}
body{font:16px/1.45 system-ui,sans-serif;margin:0 auto;max-width:720px;color:#22252d;background:#fff}
a{color:inherit;text-decoration:none}
h1{font-size:24px;line-height:1.2;margin:20px 0 12px}h2{font-size:18px;margin:24px 0 10px}p{margin:12px 0}
main{padding:0 16px 32px}small{color:#626773;font-size:14px}
label{-webkit-user-select:none}button,input{font:inherit;color:inherit}button{cursor:pointer}button:disabled{opacity:.45;cursor:default}
.button{display:block;width:100%;margin-top:16px;padding:14px;border:0;border-radius:12px;background:var(--ink);color:#fff;font-weight:600;text-align:center}
.button.quiet{margin-top:6px;background:none;color:inherit;font-weight:400;text-decoration:underline}
.field{display:block;min-width:0;margin-bottom:10px;font-size:13px;color:#626773}
.field input{display:block;width:100%;margin-top:3px;padding:11px 12px;border:1px solid #c9ccd4;border-radius:10px;font-size:16px;color:#22252d}
[role=alert]{padding:12px;border-radius:10px;background:#fdecec;color:#a3201f}[role=alert]:empty{display:none}`;

export const SHOP_STYLE = `${FORM_STYLE}
img{display:block;width:100%}s{color:#626773;font-weight:400}
aside{padding:8px 16px;background:var(--ink);color:#fff;text-align:center;font-size:14px}
header{display:flex;align-items:center;justify-content:space-between;padding:10px 16px;border-bottom:1px solid #eceef2}
header img{width:170px}header svg{display:block;width:26px}
.bag{position:relative;padding:8px}
.bag b{position:absolute;top:0;right:-2px;min-width:18px;border-radius:9px;background:var(--ink);color:#fff;font-size:12px;line-height:18px;text-align:center}
.shelf{display:grid;grid-template-columns:1fr 1fr;gap:20px 12px;margin-top:16px;font-size:14px}
.shelf img{aspect-ratio:1;border-radius:12px;margin-bottom:8px}.shelf b{display:block}
.wide{aspect-ratio:16/9;object-fit:cover}.product{aspect-ratio:5/4;object-fit:cover}
.price{font-size:20px;margin-top:0}
.sizes{display:flex;flex-wrap:wrap;gap:8px}.sizes input{position:absolute;opacity:0}
.sizes span{display:block;padding:6px 14px;border:1px solid #c9ccd4;border-radius:8px}
.sizes :checked+span{border-color:var(--ink);background:var(--tint)}.sizes :focus-visible+span{outline:2px solid var(--ink)}
ul{margin:0;padding:0;list-style:none}
li{display:grid;grid-template-columns:72px 1fr auto;gap:12px;align-items:start;padding:12px 0;border-bottom:1px solid #eceef2;font-size:15px}
li img{aspect-ratio:1;border-radius:10px}
.steps{display:flex;align-items:center;gap:12px;margin-top:8px}
.steps button{width:34px;height:34px;padding:0;border:1px solid #c9ccd4;border-radius:50%;background:#fff;font-size:18px}
dl{display:grid;grid-template-columns:1fr auto;gap:4px;margin:14px 0 0}dd{margin:0;text-align:right}
dl>:nth-last-child(-n+2){font-size:18px;font-weight:700}
.pair{display:grid;grid-template-columns:1fr 1fr;gap:10px}
.choice{display:flex;align-items:center;gap:10px;margin-bottom:8px;padding:12px;border:1px solid #c9ccd4;border-radius:10px}
.choice:has(:checked){border-color:var(--ink)}.choice input{margin:0;accent-color:var(--ink)}.choice b{margin-left:auto}
.service{padding:1px 5px;border-radius:6px;background:#a8c8ff;color:#15181f}
.button.service{padding:14px;border-radius:12px;background:#a8c8ff;color:#15181f}
.portal{position:fixed;inset:0;background:#fff}.portal iframe{width:100%;height:100%;border:0}
.thanks{padding-top:56px;text-align:center}.thanks svg{width:88px}`;
