using System.Linq;
using System.Text;
using Host;
using Host.Headless;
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

	/// <summary>Adds a map.</summary>
	/// <param name="rows">
	/// Rows are parted by slashes, cells by spaces, the numbers of models on a cell by commas, the top one first. A frame may
	/// follow its model's number and a colon.
	/// </param>
	public void AddMap(string name, string rows)
	{
		ByteArrayOutputStream stream = new();
		string[][] cells = [.. rows.Split('/').Select(row => row.Split(' '))];
		Shape.WriteAll(stream, cells[0].Length, cells.Length);
		StreamUtil.WriteByte(stream, 0);
		foreach (string cell in cells.SelectMany(row => row))
		{
			string[] models = cell == "-" ? [] : cell.Split(',');
			StreamUtil.WriteByte(stream, (sbyte)models.Length);
			foreach (string[] model in models.Select(text => text.Split(':')))
			{
				StreamUtil.WriteShort(stream, short.Parse(model[0]));
				StreamUtil.WriteShort(stream, model.Length > 1 ? short.Parse(model[1]) : (short)0);
			}
		}
		Add(name, stream.ToByteArray());
	}

	/// <summary>Puts it among the content of the game.</summary>
	public void Store() =>
		((HeadlessMachine)Machine.Current).Files.Content[Folder + ".dat"] = jar_.ToByteArray();

	public void Add(string name, params int[] values)
	{
		ByteArrayOutputStream stream = new();
		foreach (int value in values)
			StreamUtil.WriteInt(stream, value);
		Add(name, stream.ToByteArray());
	}

	/// <summary>Adds a file as it is.</summary>
	public void AddText(string name, string text) => jar_.Add(name, Encoding.UTF8.GetBytes(text));

	private void Add(string name, byte[] content)
	{
		ByteArrayOutputStream stream = new();
		StreamUtil.WriteInt(stream, 3);
		stream.Write(content);
		jar_.Add(name, stream.ToByteArray());
	}
}
