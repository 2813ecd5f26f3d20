using System;
using zorva.vessa.type;

namespace map;

// How it comes, changes and goes.
public partial class Building
{
	// Updates for which it still shows that it was just built, or is just being removed.
	public int BuildEffectTime { get; set; }
	public int RemoveEffectTime { get; set; }

	public override PointF GetFukidashiPosition() => throw new NotImplementedException();

	public void StartBuildEffect() => BuildEffectTime = GetBuildEffectTime();

	public void StartRemoveEffect() => RemoveEffectTime = GetBuildEffectTime();

	public int GetBuildEffectTime() => Model.GetBuildEffectTime();
}
