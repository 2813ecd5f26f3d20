using Host;
using zorva.vessa.ui;

namespace zorva.vessa.graphics;

/// <summary>An image and how it is drawn. What has the same material is drawn together.</summary>
public sealed class Material(Shader shader, Image image, int renderQueueOffset = 0)
{
	private static int count_;

	/// <summary>Materials are numbered as they are made.</summary>
	public int Number { get; } = ++count_;

	/// <summary>Names the material apart from its image.</summary>
	public string Key { get; init; } = shader.Name;

	/// <summary>All that the machine needs to know besides the clip.</summary>
	public DrawState State { get; init; } = shader.State;

	/// <summary>Has the image no colour but its own? Such materials are kept longer.</summary>
	public bool UntiColor { get; init; }

	/// <summary>Steps of <see cref="MaterialManager.RemoveInvalidMaterials"/> since the last use.</summary>
	public int NotAccessFrame { get; set; }

	/// <summary>In recorded drawing, a higher one is drawn later.</summary>
	public int RenderQueue { get; } = shader.Queue + renderQueueOffset;

	/// <summary>Must it be drawn from the back to the front? Others may come in any order, as they write their depth.</summary>
	public bool IsOrdered { get; } = !shader.State.DepthWrite || renderQueueOffset != 0;

	public Shader GetShader() => shader;

	/// <summary>Null for plain colours.</summary>
	public Image GetImage() => image;
}
