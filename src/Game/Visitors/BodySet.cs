using R;
using zorva.framework.data;
using zorva.vessa.ui;

namespace game;

/// <summary>What people do, and how fast.</summary>
public class BodySet : SebSet<BodySet>
{
	public override ResourceManager GetResource() => Body.Resource;
}
