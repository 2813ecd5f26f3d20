using System.Collections.Generic;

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

	public static void StartLogMesh()
	{
		meshLog_.Clear();
		IsLoggingMesh = true;
	}

	public static List<MeshLog> EndLogMesh()
	{
		IsLoggingMesh = false;
		return meshLog_;
	}
}
