using System;
using System.Collections.Generic;
using zorva.vessa.surface;
using zorva.vessa.ui;

/// <summary>A surface that draws what a test wants, and notes what it hears.</summary>
internal sealed class TestSurface : SurfaceBase
{
	public Action<Graphics> Drawing { get; set; } = _ => { };
	public Action<TouchEvent> Touched { get; set; } = _ => { };

	/// <summary>The names of the events, with the id of any rectangle but number 1.</summary>
	public List<string> Heard { get; } = [];

	public int WheelMode { get; set; }

	public override int GetMouseWheelMode() => WheelMode;

	public override bool IsGameSurface() => true;

	public override void RotateClear()
	{
	}

	protected override void Draw(Graphics g) => Drawing(g);

	protected override void OnTouchEvent(TouchEvent evt)
	{
		string name = evt.ToString().Replace("TouchEvent:", "").Replace("TYPE_", "").Split(' ')[0];
		Heard.Add(evt.component.id == 1 ? name : name + evt.component.id);
		Touched(evt);
	}
}
