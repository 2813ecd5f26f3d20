/*
 * Stores geometric values and fixed-point numbers by handing the work to each type's own Serialize
 * and Deserialize. The readers share one generic helper, which makes a blank value and lets it
 * fill itself. Most writers first build a fresh value from the parts of their argument and
 * serialize that one. No presence byte is added here, so each value must be read by the
 * counterpart of its writer, in the order of writing.
 */
using java.io;
using zorva.vessa.m3d4.util3d;
using zorva.vessa.type;

namespace zorva.vessa.util;

/// <summary>
/// Positions, shapes and fixed-point numbers. Only their numbers are stored: an empty value is written as what it holds,
/// and comes back present.
/// </summary>
public static partial class StreamUtil
{
	public static Point ReadPoint(InputStream stream) => ReadValue<Point>(stream);

	/// <summary>
	/// Not interchangeable with WriteObject, which puts a presence byte in front: ReadObject would
	/// take the first byte of this form for that flag.
	/// </summary>
	public static void WritePoint(OutputStream os, Point data) => new Point(data.X, data.Y, data.H).Serialize(os);

	public static PointF ReadPointF(InputStream stream) => ReadValue<PointF>(stream);

	public static void WritePointF(OutputStream os, PointF data) => new PointF(data.X, data.Y, data.H).Serialize(os);

	public static Location ReadLocation(InputStream stream) => ReadValue<Location>(stream);

	public static void WriteLocation(OutputStream os, Location data) =>
		new Location(data.Xi, data.Yi, data.Hi).Serialize(os);

	public static Circle ReadCircle(InputStream stream) => ReadValue<Circle>(stream);

	public static void WriteCircle(OutputStream os, Circle data) => new Circle(data.Position, data.Radius).Serialize(os);

	public static CircleF ReadCircleF(InputStream stream) => ReadValue<CircleF>(stream);

	public static void WriteCircleF(OutputStream os, CircleF data) =>
		new CircleF(data.Position, data.Radius).Serialize(os);

	public static Cylinder ReadCylinder(InputStream stream) => ReadValue<Cylinder>(stream);

	/// <summary>
	/// Only the cylinder is built anew; its circle is passed on as it stands.
	/// </summary>
	public static void WriteCylinder(OutputStream os, Cylinder data) =>
		new Cylinder(data.Circle, data.Height).Serialize(os);

	public static CylinderF ReadCylinderF(InputStream stream) => ReadValue<CylinderF>(stream);

	public static void WriteCylinderF(OutputStream os, CylinderF data) =>
		new CylinderF(data.Circle, data.Height).Serialize(os);

	public static Rect ReadRect(InputStream stream) => ReadValue<Rect>(stream);

	public static void WriteRect(OutputStream os, Rect data) =>
		new Rect(data.X, data.Y, data.Width, data.Height).Serialize(os);

	public static RectF ReadRectF(InputStream stream) => ReadValue<RectF>(stream);

	public static void WriteRectF(OutputStream os, RectF data) =>
		new RectF(data.X, data.Y, data.Width, data.Height).Serialize(os);

	public static Size ReadSize(InputStream stream) => ReadValue<Size>(stream);

	public static void WriteSize(OutputStream os, Size data) => new Size(data.Width, data.Height).Serialize(os);

	public static SizeF ReadSizeF(InputStream stream) => ReadValue<SizeF>(stream);

	public static void WriteSizeF(OutputStream os, SizeF data) => new SizeF(data.Width, data.Height).Serialize(os);

	/// <summary>
	/// Nothing in the data tells this form from the old one, which is three ints divided by 10000
	/// (15000 gives 1.5), so the caller must know which it holds.
	/// </summary>
	public static Vector3D ReadVector3D(InputStream stream) => ReadValue<Vector3D>(stream);

	/// <summary>The form of old saves: ten-thousandths.</summary>
	public static Vector3D ReadVector3D_iOS_OLD(InputStream stream) =>
		new(ReadFloat_iOS_OLD(stream), ReadFloat_iOS_OLD(stream), ReadFloat_iOS_OLD(stream));

	public static void WriteVector3D(OutputStream os, Vector3D value) => value.Serialize(os);

	/// <summary>
	/// Also the element reader for FixedFloat arrays: the table of forms is searched before the
	/// general ISerializable case, so these elements carry no presence byte.
	/// </summary>
	public static FixedFloat ReadFixedFloat(InputStream stream) => ReadValue<FixedFloat>(stream);

	public static void WriteFixedFloat(OutputStream os, FixedFloat data) => data.Serialize(os);

	/// <summary>
	/// Never looks at how much data remains, so callers that accept shorter records must check
	/// before the call.
	/// </summary>
	private static T ReadValue<T>(InputStream stream)
		where T : ISerializable, new()
	{
		T value = new();
		value.Deserialize(stream);
		return value;
	}
}
