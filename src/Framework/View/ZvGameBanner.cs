using zorva.vessa.surface;
using zorva.vessa.ui;

namespace zorva.framework.view;

/// <summary>The surface with the maker's own adverts.</summary>
public class ZvGameBanner : SurfaceBase
{
	public override bool IsGameSurface() => false;

	public override void RotateClear()
	{
	}

	protected override void Draw(Graphics g)
	{
	}

	protected override void OnTouchEvent(TouchEvent evt)
	{
	}
}
