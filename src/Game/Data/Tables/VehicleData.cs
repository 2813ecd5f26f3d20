using System;
using System.Linq;
using savedata;
using zorva.framework.data;

namespace data;

/// <summary>What visitors come in, or ride.</summary>
public class VehicleData : FindableData<VehicleData>
{
	public const int FLAG_CAMPINGCAR = 2;

	/// <summary>The bicycle.</summary>
	public const int ID_ZITENSYA = 0;

	public float moveSpeed_;

	/// <summary>The first of its sprites, one for each direction; -1 for none.</summary>
	public int seb_;

	/// <summary>That of whoever rides it. Means nothing.</summary>
	public int sebHuman_;

	/// <summary>How many camping cars were found.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public static int GetFindCampingCarNum() => CountCampingCars(false);

	public override DataFormat GetFormat() => new("vehicle.txt", DataLoad.FieldOrder, SaveData.SAVEB_VEHICLE, []);

	[Obsolete("Nothing in the game calls this.")]
	public bool IsCampingCar() => Check(FLAG_CAMPINGCAR);

	/// <summary>How many kinds there are of a camping car; 1 for any other vehicle.</summary>
	/// <param name="force">Count those that weren't found, too.</param>
	[Obsolete("Nothing in the game calls this.")]
	public int GetSyuruiNum(bool force) => IsCampingCar() ? CountCampingCars(force) : 1;

	[Obsolete("Nothing in the game calls this.")]
	private static int CountCampingCars(bool all) =>
		data.Count(vehicle => vehicle?.IsCampingCar() == true && (all || vehicle.state_ == STATE_FINDED));
}
