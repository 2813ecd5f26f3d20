using zorva.framework.view;
using zorva.vessa.ui;

namespace Tests.Camp;

/// <summary>Hears the events of buildings, and has a view for the camp's world.</summary>
internal sealed class CampApplication : IApplication
{
	public CampApplication()
	{
		Init(this);
		_ = new ZvGameView();
	}

	protected override void OnUpdate()
	{
	}

	protected override void OnDraw()
	{
	}
}
