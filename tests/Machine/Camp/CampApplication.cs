using zorva.vessa.ui;

namespace Tests.Camp;

/// <summary>Hears the events of buildings.</summary>
internal sealed class CampApplication : IApplication
{
	protected override void OnUpdate()
	{
	}

	protected override void OnDraw()
	{
	}
}
