using System.Linq;
using java.io;
using zorva.framework.data;
using zorva.framework.map;
using zorva.framework.map.data;
using zorva.vessa.ui;

namespace Framework.Tests.Map;

/// <summary>A model that is made for a test. Its first frame is solid, those in <paramref name="spaces"/> are spaces.</summary>
internal sealed class Model(
	int width = 1, int height = 1, int frames = 20, int[]? spaces = null, ChipRotation? rotation = null, int open = 1,
	int closed = 50)
	: IChipModel
{
	public int id_ { get; set; }
	public int sort_ { get; set; }
	public string name_ { get; set; } = "";
	public long flag_ { get; set; }
	public bool new_ { get; set; }
	public bool read_ { get; set; }

	/// <summary>What the package says of it, one for each of its frame sets.</summary>
	public Shape[] Shapes { get; init; } = [];

	public int Capacity { get; init; } = -1;

	/// <summary>May walkers pass through it?</summary>
	public bool IsPassing { get; init; } = true;

	/// <summary>Do ways into it rather lead over its own cells?</summary>
	public bool IsPreferred { get; init; }

	/// <summary>The groups of walkers that may enter it.</summary>
	public int[] Groups { get; init; } = [];

	/// <summary>The keys of the only layer of its sprite.</summary>
	public int[][] Picture { get; init; } =
		[.. new[] { 0, frames - 1 }.Distinct().Select(frame => new[] { frame, Seb.TEXID_FRECT, 0, 0, 64, 32, 0, 0, 0, 0, 0, 0 })];

	public int Width => width;

	public int Height => height;

	public string Folder { get; set; } = "";

	public bool Check(long bit) => (flag_ & bit) != 0;

	public ModelCore MakeCore()
	{
		ModelCore core = new(Folder, this, 0, frames > 0 ? 0 : -1, [0], width, height, spaces, rotation);
		core.SetRoute(Groups, open, closed);
		return core;
	}

	public ResourceManager GetResource(int seb)
	{
		ByteArrayOutputStream stream = new();
		SebFormat.Write(stream, new SebData(frames, [Picture]));
		return new ResourceManager { seb = [new Seb(stream.ToByteArray())] };
	}

	public void Draw(Graphics g, int x, int y, int h, int frame, ZvMap map, int anchor, IChipModel ground)
	{
	}

	public void Render(Graphics g, int x, int y, int h, int frame, ZvMap map)
	{
	}
}
