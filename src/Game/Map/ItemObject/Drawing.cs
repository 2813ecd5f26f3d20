using System;
using zorva.vessa.ui;

namespace game;

public partial class ItemObject
{
	public override void OnDynamicRender(Graphics g) => throw new NotImplementedException();
}
