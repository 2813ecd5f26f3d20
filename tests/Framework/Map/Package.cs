using System.Linq;
using java.io;
using zorva.framework.map.data;
using zorva.vessa.util;

namespace Framework.Tests.Map;

/// <summary>A package of maps in memory, with models of its own.</summary>
internal sealed class Package
{
	private static int count_;

	private readonly JarWriter jar_ = new();

	/// <param name="delux">Does each cell have a band of depths?</param>
	public Package(Model[] models, bool delux = true)
	{
		Folder = $"package{count_++}";
		for (int id = 0; id < models.Length; id++)
		{
			(models[id].id_, models[id].Folder) = (id, Folder);
			ModelCore.Data(Folder).Add(models[id].MakeCore());
		}
		Add("setting.sys", 0, delux ? 1 : 0, 64, 32, 0, -1000);
		ByteArrayOutputStream structures = new();
		Model[] shaped = [.. models.Where(model => model.Shapes.Length > 0)];
		StreamUtil.WriteInt(structures, shaped.Length);
		foreach (Model model in shaped)
		{
			StreamUtil.WriteInt(structures, model.id_);
			Shape.Write(structures, model);
		}
		Add("chip.sys", structures.ToByteArray());
	}

	public string Folder { get; }

	public JarInflater Open() => new(jar_.ToByteArray());

	/// <summary>Loads the structures.</summary>
	public Package Load()
	{
		using JarInflater jar = Open();
		ChipStructure.LoadAll(Folder, jar);
		return this;
	}

	public void Add(string name, params int[] values)
	{
		ByteArrayOutputStream stream = new();
		foreach (int value in values)
			StreamUtil.WriteInt(stream, value);
		Add(name, stream.ToByteArray());
	}

	private void Add(string name, byte[] content)
	{
		ByteArrayOutputStream stream = new();
		StreamUtil.WriteInt(stream, 3);
		stream.Write(content);
		jar_.Add(name, stream.ToByteArray());
	}
}
