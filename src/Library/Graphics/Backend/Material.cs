using zorva.vessa.ui;

namespace zorva.vessa.graphics;

/// <summary>An image and how it is drawn.</summary>
public sealed class Material(Shader shader, Image image)
{
	public int RenderQueue => shader.Queue;

	public Shader GetShader() => shader;

	/// <summary>Null for plain colours.</summary>
	public Image GetImage() => image;
}
