using System;
using zorva.vessa.ui;

namespace form;

// What is drawn into the world.
public partial class GameForm
{
	protected override void OnDynamicRender(Graphics g) => throw new NotImplementedException();
}
