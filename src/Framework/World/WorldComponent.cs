using System.Collections.Generic;
using System.Linq;
using zorva.framework.world;
using zorva.framework.world.objects;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.component;

/// <summary>A world: its objects, its borders and the view of it.</summary>
public class WorldComponent(string name) : UIComponent(name)
{
	private long nextObjectId_;
	private readonly float[] border_ = [float.NaN, float.NaN, float.NaN, float.NaN];

	public enum Border
	{
		Left = 0,
		Top = 1,
		Right = 2,
		Bottom = 3,
	}

	/// <summary>How finely worlds are painted.</summary>
	public static int DefaultDensity { get; set; } = 1;

	public Camera Camera { get; set; } = new();

	/// <summary>What the player points at.</summary>
	public Point Cursor { get; set; }

	/// <summary>Does time pass in it?</summary>
	public bool IsPlaying { get; set; } = true;

	/// <summary>In the order in which they came.</summary>
	public List<WorldObject> Objects { get; } = [];

	public T Add<T>(T obj)
		where T : WorldObject
	{
		obj.World = this;
		if (obj.Id == -1)
			obj.Id = nextObjectId_++;
		Objects.Add(obj);
		return obj;
	}

	/// <summary>Null when there is none.</summary>
	public WorldObject GetObject(long id) => id == -1 ? null : Objects.Find(obj => obj.Id == id && !obj.IsDisposed);

	/// <summary>The first of a type, or null.</summary>
	public T GetObject<T>()
		where T : WorldObject =>
		GetObjects<T>().FirstOrDefault();

	public T[] GetObjects<T>()
		where T : WorldObject =>
		[.. Objects.OfType<T>().Where(obj => !obj.IsDisposed)];

	/// <summary>The view stays inside the border. NaN lifts it.</summary>
	public void SetBorder(Border border, float position) => border_[(int)border] = position;

	public float GetBorder(Border border) => border_[(int)border];
}
