using System.Collections.Generic;
using zorva.vessa.ui;

namespace zorva.framework.map.data;

/// <summary>The pieces in which a frame of a model is drawn, so that each has its own depth.</summary>
public class RenderContents
{
	/// <summary>In the order in which they are drawn.</summary>
	public List<Element> Elements { get; } = [];

	/// <summary>Adds layers as a whole.</summary>
	/// <param name="depth">Where they have none of their own.</param>
	public void Add(DepthInfo depthInfo, int depth) => Elements.Add(new Element(
		0, 0, depthInfo.isDefaultDepth ? depth : depthInfo.depth, depthInfo.start, depthInfo.length, depthInfo));

	/// <summary>Adds an upright strip of some layers.</summary>
	public void Add(int depth, int start, int length, int clipX, int clipW) =>
		Elements.Add(new Element(clipX, clipW, depth, start, length, null));

	/// <param name="ClipX">The left edge of a strip, from where the model stands.</param>
	/// <param name="ClipW">Its width; 0 for the whole picture.</param>
	/// <param name="Depth">From the depth of the cell where the model stands.</param>
	/// <param name="Start">The first layer.</param>
	/// <param name="Length">Number of layers.</param>
	/// <param name="DepthInfo">Null for a strip.</param>
	public sealed record Element(int ClipX, int ClipW, int Depth, int Start, int Length, DepthInfo DepthInfo)
	{
		/// <summary>Do the layers have a depth of their own?</summary>
		public bool HasOwnDepth => DepthInfo is { isDefaultDepth: false };
	}
}
