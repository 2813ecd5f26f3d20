using zorva.framework.map.data;

namespace Content.Maps;

/// <summary>What packages of maps tell of a model.</summary>
internal sealed class MapModel
{
	public int Id { get; set; }
	public string Name { get; set; } = "";

	// In cells.
	public int Width { get; set; } = 1;
	public int Height { get; set; } = 1;

	/// <summary>How steps over it are made where no frame says more.</summary>
	public ChipStructure.RouteType Ways { get; set; } = ChipStructure.RouteType.Stop;

	/// <summary>May walkers pass through its cells?</summary>
	public bool Passing { get; set; }

	/// <summary>Do walkers prefer its cells on their way into it?</summary>
	public bool Preferred { get; set; }

	/// <summary>How many can use a group of places at a time; -1 for all places.</summary>
	public int Capacity { get; set; } = -1;
	public ChipStructure.BlindStyles Hides { get; set; }

	/// <summary>The hidden part of its cells: from x and y to x and y, in percent.</summary>
	public int[] Hidden { get; set; } = [0, 0, 0, 0];
	public FrameSet[] Sets { get; set; } = [];

	/// <summary>Another model that is the same on a map.</summary>
	public MapModel Copy(int id, string name)
	{
		MapModel copy = (MapModel)MemberwiseClone();
		(copy.Id, copy.Name) = (id, name);
		return copy;
	}

	public static MapModel Take(Transfer file, MapModel? model)
	{
		model ??= new MapModel();
		model.Id = file.Int(model.Id);
		model.Ways = file.Choice(model.Ways);
		model.Passing = file.Flag(model.Passing);
		model.Preferred = file.Flag(model.Preferred);
		model.Capacity = file.Int(model.Capacity);
		model.Hides = file.Choice(model.Hides);
		model.Hidden = file.List(model.Hidden, 4, file.Int);
		model.Width = file.Int(model.Width);
		model.Height = file.Int(model.Height);
		file.Int(model.Width + 2);
		file.Int(model.Height + 2);
		model.Sets = file.List(model.Sets, set => FrameSet.Take(file, set, model.Width, model.Height));
		return model;
	}
}
