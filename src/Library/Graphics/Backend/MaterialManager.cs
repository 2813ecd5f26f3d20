using System.Collections.Generic;
using System.Numerics;
using Host;
using zorva.vessa.ui;

namespace zorva.vessa.graphics;

/// <summary>Keeps one material for each image and way of drawing it.</summary>
public sealed class MaterialManager
{
	// Steps without use after which a material goes.
	private const int KEEP = 51;
	private const int KEEP_UNTICOLOR = 500;

	private static readonly MaterialManager instance_ = new();

	private readonly Dictionary<Key, Material> materials_ = [];
	private Key lastKey_;
	private Material last_;

	/// <param name="Image">Null for plain colours.</param>
	/// <param name="NameId">The shader's bits.</param>
	/// <param name="Tint">The blend colour, where it counts.</param>
	/// <param name="Grey">Is the image drawn in greys?</param>
	/// <param name="Queue">Offset of the render queue.</param>
	private readonly record struct Key(Image Image, int NameId, int Tint, bool Grey, int Queue);

	public static MaterialManager GetInstance() => instance_;

	/// <summary>The material for one pass of a primitive.</summary>
	/// <inheritdoc cref="ShaderBuilder.GetNameId"/>
	public Material GetMaterial(Graphics g, in RenderPass pass, Image image, float alpha, bool white)
	{
		int bits = ShaderBuilder.GetNameId(g, pass, image, alpha, white);
		bool tinted = (bits & ShaderBuilder.NAMEBIT_BLEND) != 0;
		bool grey = image != null && pass.BlendMode == Graphics.BLEND_GRAYSCALE;
		Key key = new(image, bits, tinted ? g.GetBlendColor() : 0, grey, g.GetRenderQueue());
		if (last_ == null || key != lastKey_)
		{
			if (!materials_.TryGetValue(key, out last_))
				materials_.Add(key, last_ = Create(key, tinted));
			lastKey_ = key;
		}
		last_.NotAccessFrame = 0;
		return last_;
	}

	/// <summary>Drops the materials of disposed images, and those that nobody has asked for in a long time.</summary>
	public void RemoveInvalidMaterials()
	{
		foreach ((Key key, Material material) in materials_)
		{
			int keep = material.UntiColor ? KEEP_UNTICOLOR : KEEP;
			if (++material.NotAccessFrame >= keep || key.Image is { IsDisposed: true })
				materials_.Remove(key);
		}
		last_ = null;
		lastKey_ = default;
	}

	public void Clear()
	{
		materials_.Clear();
		last_ = null;
		lastKey_ = default;
	}

	private static Material Create(in Key key, bool tinted)
	{
		ShaderManager shaders = ShaderManager.GetInstance();
		string name = ShaderBuilder.GetName(key.NameId);
		Shader shader = shaders.Find(name);
		if (shader == null)
			shaders.Regist(shader = ShaderBuilder.ToShader(key.NameId));
		DrawState state = shader.State with { Grey = key.Grey };
		if (tinted)
		{
			Vector4 tint = Graphics.ArgbToColor(key.Tint);
			state = state with { Tint = tint with { W = 1 }, TintAmount = tint.W };
			name += $":{key.Tint:X8}";
		}
		if (key.Queue != 0)
			name += $",q{key.Queue:+0;-0}";
		return new Material(shader, key.Image, key.Queue)
		{
			Key = name,
			State = state,
			UntiColor = (key.NameId & ShaderBuilder.NAMEBIT_UNTICOLOR) != 0,
		};
	}
}
