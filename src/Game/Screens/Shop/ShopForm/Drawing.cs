using System;
using zorva.vessa.ui;

namespace form;

// The picture of the shop.
public partial class ShopForm
{
	protected override void OnDynamicRender(Graphics g) => throw new NotImplementedException();
}
