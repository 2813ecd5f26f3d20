using java.io;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.map;

/// <summary>What the game adds to the buildings of certain models. It is made anew whenever its building changes its looks.</summary>
public abstract class ZvBuildingExtension : ISerializable
{
	public ZvBuilding Building { get; set; }

	/// <summary>Null without a building.</summary>
	public ZvMap Map => Building?.Map;

	public Seb GetSeb() => Building.GetSeb();

	/// <summary>Whose buildings it extends.</summary>
	public abstract Definition GetDefinition();

	public virtual void Init(ZvBuilding b) => Building = b;

	public virtual void Update()
	{
	}

	/// <summary>Draws over the building and its parts.</summary>
	/// <param name="mc">The cell of its anchor.</param>
	/// <param name="pos">Where that lies on the screen.</param>
	public virtual void Render(Graphics g, ZvMapChip mc, Point pos, int frame)
	{
	}

	/// <summary>Called when a part of the building was drawn.</summary>
	public virtual void OnRenderObject(Graphics g, int objectId, Point pos, Seb seb, int frame)
	{
	}

	public abstract void Serialize(OutputStream os);

	public abstract void Deserialize(InputStream stream);

	/// <param name="Folder">The map folder of the models.</param>
	/// <param name="ModelIds">Their ids in it.</param>
	public sealed record Definition(string Folder, int[] ModelIds)
	{
		public Definition(string folder, int modelId)
			: this(folder, [modelId])
		{
		}
	}
}
