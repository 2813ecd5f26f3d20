using System.Collections.Generic;
using zorva.vessa.graphics;
using zorva.vessa.ui;

namespace zorva.vessa.util;

/// <summary>What the drawing code draws, gathered while somebody asks for it.</summary>
public static partial class Log
{
	private static readonly Dictionary<string, int> drawCallLog_ = [];
	private static readonly List<MeshLog> meshLog_ = [];

	/// <summary>A drawn mesh: its image's name and where it was drawn.</summary>
	public readonly record struct MeshLog(string Image, float X, float Y, float Z);

	/// <summary>The drawing code adds draw calls only while this is set.</summary>
	public static bool IsLoggingDrawCall { get; private set; }

	/// <summary>The drawing code adds meshes only while this is set.</summary>
	public static bool IsLoggingMesh { get; private set; }

	public static void StartLogDrawCall()
	{
		drawCallLog_.Clear();
		IsLoggingDrawCall = true;
	}

	/// <summary>Draw calls by name, until the next start.</summary>
	public static Dictionary<string, int> EndLogDrawCall()
	{
		IsLoggingDrawCall = false;
		return drawCallLog_;
	}

	public static void AddLogDrawCall(string name, int count)
	{
		if (name != null)
			drawCallLog_[name] = drawCallLog_.GetValueOrDefault(name) + count;
	}

	public static void AddLogDrawCall(Image image, int count) => AddLogDrawCall(NameOf(image), count);

	/// <summary>Counts a material by its render queue, its shader and its image.</summary>
	public static void AddLogDrawCall(Material material, int count)
	{
		if (material == null)
		{
			AddLogDrawCall("null", count);
			return;
		}
		string name = material.RenderQueue + " " + material.GetShader().Name;
		AddLogDrawCall(material.GetImage() is { } image ? name + " : " + NameOf(image) : name, count);
	}

	public static void StartLogMesh()
	{
		meshLog_.Clear();
		IsLoggingMesh = true;
	}

	public static void AddLogMesh(Image image, float x, float y, float z) =>
		meshLog_.Add(new MeshLog(NameOf(image), x, y, z));

	public static List<MeshLog> EndLogMesh()
	{
		IsLoggingMesh = false;
		return meshLog_;
	}

	private static string NameOf(Image image)
	{
		if (image == null)
			return "null";
		return string.IsNullOrEmpty(image.GetName()) ? "unknown" : image.GetName();
	}
}
