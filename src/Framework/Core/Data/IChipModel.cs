using zorva.framework.map;
using zorva.framework.map.data;
using zorva.vessa.ui;

namespace zorva.framework.data;

/// <summary>A row of the table of what can stand on a map.</summary>
public interface IChipModel : IBaseData
{
	/// <summary>Makes what the map knows of the row.</summary>
	ModelCore MakeCore();

	/// <summary>The package that holds a sprite, which is the sprite of its number's last three digits there.</summary>
	ResourceManager GetResource(int seb);

	/// <summary>Draws it as a picture, on a ground if there is one.</summary>
	void Draw(Graphics g, int x, int y, int h, int frame, ZvMap map, int anchor, IChipModel ground);

	/// <summary>Draws it among what stands on the map.</summary>
	void Render(Graphics g, int x, int y, int h, int frame, ZvMap map);
}
