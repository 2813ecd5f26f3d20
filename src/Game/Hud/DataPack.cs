using System;
using data;
using R;
using zorva.framework.data;
using zorva.vessa.ui;

namespace ui;

/// <summary>What lists of the game show: mostly a row of a data table.</summary>
public class DataPack : ZvDataPack<DataPack>
{
	/// <summary>Empty for what is no row.</summary>
	public override string Name => Row?.name_ ?? "";

	private BaseData Row => Type?.IsSubclassOf(typeof(BaseData)) == true ? Get<BaseData>() : null;

	/// <summary>Is it a row that the player hasn't looked at yet?</summary>
	[Obsolete("Nothing in the game calls this.")]
	public bool IsNew() => Row?.new_ ?? false;

	/// <summary>Draws a character as it stands on the point, whatever the anchor. Other things have no picture.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public void Draw(Graphics g, int x, int y, Directions dir, int anchor)
	{
		if (Type == typeof(Character))
			AppDraw.DrawCharacter(g, Get<Character>(), x, y, dir == Directions.Left ? Body.WAIT_D : Body.WAIT_R, 0);
	}

	protected override int DataToId(Type type, object data) => -1;

	protected override object DataFromId(Type type, int id) => null;
}
