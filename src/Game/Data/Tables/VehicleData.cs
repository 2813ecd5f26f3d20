using zorva.framework.data;

namespace data;

/// <summary>A vehicle.</summary>
public partial class VehicleData : BaseData<VehicleData>
{
	public override DataFormat GetFormat() => throw new System.NotImplementedException();
}
