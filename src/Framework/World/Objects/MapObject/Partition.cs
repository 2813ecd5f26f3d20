using System;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.map.objects;

/// <summary>Where walls beside it hide a part of its picture.</summary>
public partial class MapObject
{
	/// <summary>The strips of a picture, each with its depth.</summary>
	/// <param name="rc">Where the picture lies from its feet.</param>
	public RenderPartition[] GetRenderPartition(RectF rc) => throw new NotImplementedException();

	/// <summary>The same for a picture that reaches so far to both sides.</summary>
	public RenderPartition[] GetRenderPartition(int radius) => throw new NotImplementedException();

	public RenderPartition[] GetRenderPartition(Seb seb, int frame) => throw new NotImplementedException();
}
