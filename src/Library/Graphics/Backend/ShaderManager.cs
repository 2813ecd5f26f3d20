using System.Collections.Generic;

namespace zorva.vessa.graphics;

/// <summary>All shaders by their names.</summary>
public sealed class ShaderManager
{
	private static readonly ShaderManager instance_ = new();

	private readonly Dictionary<string, Shader> shaders_ = [];

	public static ShaderManager GetInstance() => instance_;

	/// <summary>Null for an unknown name.</summary>
	public Shader Find(string name) => shaders_.GetValueOrDefault(name);

	/// <summary>Takes the place of an earlier shader of that name.</summary>
	public void Regist(Shader shader) => shaders_[shader.Name] = shader;
}
